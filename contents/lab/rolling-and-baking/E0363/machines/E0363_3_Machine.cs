namespace Tovana.Contents.Exp.E0363;

/// <summary>The machine with two levers: each lets another sweet thing fall through its hatch.</summary>
public sealed class E0363_3_Machine : Component
{
    private const float Rest = 28, Pull = 84, PullSeconds = 0.3f, FallSeconds = 0.5f, AfterFall = 1.3f, Way = 70, MoveSeconds = 0.6f, Open = 80, HatchSeconds = 0.15f, ThroughSeconds = 0.5f, Dip = 20, DipSeconds = 0.4f;

    /// <summary>A lever for each kind; it turns about its lower end.</summary>
    public IReadOnlyDictionary<Flavour, Node> leverAnim = new Dictionary<Flavour, Node>();

    /// <summary>Its halves, the left one first.</summary>
    public IReadOnlyList<Node> hatch = [];

    /// <summary>What falls out, and where it begins to fall.</summary>
    public SpriteRenderer typeObject = null!;
    public IReadOnlyDictionary<Flavour, Picture> toppings = new Dictionary<Flavour, Picture>();

    private Vector3 _start;
    private float _up;

    /// <summary>Comes down to the cupcakes, and stays there for all of them.</summary>
    public Task Lower(CancellationToken run)
    {
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.servoin);
        return Node.MoveLocalYTo(_up - Way, MoveSeconds).Ease(Ease.OutBack).Finished(run);
    }

    public void Rise()
    {
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.servoout);
        Node.MoveLocalYTo(_up, MoveSeconds).Ease(Ease.InOutQuad);
    }

    /// <summary>Pulls a lever, and lets its thing fall onto a cupcake.</summary>
    public async Task Cor_ResultShow(Cupcake cupcake, Flavour flavour, CancellationToken run)
    {
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.lever);
        var lever = leverAnim[flavour];
        await lever.TurnLocalTo(Outward(flavour, Pull), PullSeconds).Finished(run);
        lever.TurnLocalTo(Outward(flavour, Rest), PullSeconds).Ease(Ease.OutBack);
        Node.Pulse(new Vector2(1.04f, 0.96f));
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.pop);
        await Wait.Seconds(ThroughSeconds, run);
        Node.PunchPlace(new(0, -Dip), DipSeconds, swings: 1, elasticity: 0);
        var height = Cupcake.ToppingHeight * cupcake.Node.Scale.Y;
        var topping = toppings[flavour];
        typeObject.Sprite = new Sprite(topping) { PixelsPerUnit = topping.Size.Y / height };
        typeObject.Node.LocalPosition = _start;
        typeObject.Node.IsSwitchedOn = true;
        TurnHatch(Open);
        await typeObject.Node.MoveTo(cupcake.Top + new Vector3(0, height / 2, 0), FallSeconds).Ease(Ease.InQuad).Finished(run);
        typeObject.Node.IsSwitchedOn = false;
        cupcake.Put(topping);
        cupcake.Feel(cupcake.Flavour == flavour ? Mood.Glad : Mood.Sad);
        cupcake.Node.Pulse(new Vector2(1.08f, 0.92f));
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.smallfall);
        TurnHatch(0);
        await Wait.Seconds(AfterFall, run);
    }

    protected override void OnCreate()
    {
        (_start, _up) = (typeObject.Node.LocalPosition, Node.LocalPosition.Y);
        typeObject.Node.IsSwitchedOn = false;
        foreach (var (flavour, lever) in leverAnim)
            lever.LocalAngles = new(0, 0, Outward(flavour, Rest));
    }

    private void TurnHatch(float degrees)
    {
        foreach (var (flap, side) in hatch.Zip([-1, 1]))
            flap.TurnLocalTo(side * degrees, HatchSeconds);
    }

    /// <summary>The lever for chocolate is on the left.</summary>
    private static float Outward(Flavour flavour, float degrees) => flavour == Flavour.Chocolate ? degrees : -degrees;
}

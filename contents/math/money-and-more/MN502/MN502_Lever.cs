namespace Tovana.Contents.Math.MN502;

/// <summary>A rocket with three places for cards and a friend behind its window, and the button that lets it fly.</summary>
public sealed class MN502_Lever : Component, IKnowsNextMoves
{
    /// <summary>How high its lowest card is.</summary>
    public const float LowestCard = 130;

    private const float Window = 675, WindowSize = 150, FarUp = 1500, FlySeconds = 2;
    private const int Order = 10;

    /// <summary>The rocket, with all that flies with it.</summary>
    public Node rocketRoot = null!;

    public ParticleSystem smogEffect = null!;
    public Node fireEffect = null!;

    private PushButton _button = null!;

    public bool IsPushed { get; private set; }

    public static MN502_Lever Add(Node parent, Color color, SkeletonData pilot, Vector2 foot, Vector2 buttonAt)
    {
        var lever = new Node("launch", parent).Add<MN502_Lever>();
        var rocket = lever.rocketRoot = new Node("rocket", lever.Node) { LocalPosition = new(foot, 0) };
        rocket.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, Order));
        var picture = Draw(color);
        rocket.Picture(picture, new(0, picture.Size.Y / 2), order: 2);
        lever.fireEffect = rocket.Picture(s_fire, new(0, -90), order: 1).Node;

        var window = new Node("window", rocket) { LocalPosition = new(0, Window, 0) };
        window.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(s_glass));
        var friend = window.Figure(pilot, new(0, -140), height: 230, order: 5);
        friend.Masking = Masking.Inside;

        lever.smogEffect = lever.Node.Effect(Particles.Smoke with { Rate = 9, Spread = 200, Speed = (40, 90) }, at: foot + new Vector2(0, 10), order: Order - 1);
        (lever.smogEffect.PlaysAtOnce, lever.smogEffect.SortingLayer) = (false, SortingLayers.Object);
        lever._button = PushButton.Add(lever.Node, color);
        lever._button.Node.LocalPosition = new(buttonAt, 0);
        lever._button.Pushed += () => lever.IsPushed = true;
        return lever;
    }

    /// <summary>It smokes, and can hardly wait.</summary>
    public void GetReady()
    {
        smogEffect.Play();
        Tremble().Forget();
    }

    /// <summary>Until the button is pushed.</summary>
    private async Task Tremble()
    {
        while (!IsPushed)
            await rocketRoot.PunchPlace(new(7, 0), 1.5f, 24).Finished(Lifetime.Token);
    }

    /// <summary>Its engine starts.</summary>
    public void Shake() => rocketRoot.ShakePlace(new(10, 30), FlySeconds, 50);

    public void ShowButton()
    {
        _button.Node.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(_button.Node, 1.2f, 0.7f);
    }

    public void HideButton() => Staticfunction_Fennik.DisableTween(_button.Node);

    /// <summary>Lifts off, and is gone.</summary>
    public Task Fly()
    {
        fireEffect.IsSwitchedOn = true;
        fireEffect.PunchScale(0.2f, FlySeconds, 12);
        smogEffect.Stop();
        return rocketRoot.MoveBy(new(0, FarUp), FlySeconds).Ease(Ease.InQuart).Finished(Lifetime.Token);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _button.Node.IsActive && !IsPushed ? [new Move.Tap(_button.Node)] : [];

    protected override void OnCreate() => Staticfunction_Fennik.DeactiveList([fireEffect, _button.Node]);

    private static readonly Picture s_glass = Picture.Draw("window of a rocket", WindowSize, WindowSize, static p => p.Fill(Shape.Circle(WindowSize / 2), Color.White));

    private static readonly Picture s_fire = Picture.Draw("fire of a rocket", 220, 260, static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-90, 130).Curve(-110, 0, 0, -130).Curve(110, 0, 90, 130).Close()), Colors.Orange);
        p.Fill(Shape.Draw(static o => o.Move(-54, 130).Curve(-64, 30, 0, -50).Curve(64, 30, 54, 130).Close()), Colors.Yellow);
    });

    private static Picture Draw(Color color) => Picture.Draw($"tall rocket {color}", 600, 900, p => p.At(0, -450, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Draw(o => o.Move(160 * side, 330).Curve(280 * side, 250, 286 * side, 10).Curve(230 * side, 60, 160 * side, 70).Close()), color, 12);
        p.Fill(Craft.Box(0, 26, 220, 50, 14), Color.Rgb(0x6A6388));
        var body = Shape.Draw(static o => o.Move(0, 894).Curve(150, 790, 186, 600).Curve(204, 300, 172, 40).Line(-172, 40).Curve(-204, 300, -186, 600).Curve(-150, 790, 0, 894).Close());
        p.Fill(body, Color.Rgb(0xF6F3F8));
        p.Within(body, p =>
        {
            p.Fill(Craft.Box(0, 850, 400, 130), color);
            p.Fill(Craft.Box(170, 420, 70, 840), Color.Rgb(0x8F86A8, 0.2f));
        });
        p.Solid(Shape.Circle(new(0, Window), (WindowSize / 2) + 16), color, 8);
        p.Fill(Shape.Circle(new(0, Window), WindowSize / 2), Color.Rgb(0xBFE8FA));
    }));
}

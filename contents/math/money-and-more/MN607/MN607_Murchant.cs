namespace Tovana.Contents.Math.MN607;

/// <summary>The fruit seller with her cart. A sign says how many boxes she wants.</summary>
public sealed class MN607_Murchant : Component
{
    private const float CartSize = 1.7f, FarAway = 1900;
    private const int Order = 20;

    public SkeletonRenderer murchantAnim = null!;

    /// <summary>Takes the boxes.</summary>
    public DropPlace wagon = null!;

    /// <summary>The sign, with the number on it.</summary>
    public Node textRoot = null!;

    private Vector3 _place;

    public static MN607_Murchant Add(Node parent, int count, float ground)
    {
        var (back, front) = (Things.Cart(Colors.Blue, Depth.Back), Things.Cart(Colors.Blue, Depth.Front));
        var murchant = new Node("fruit seller", parent) { LocalPosition = new(0, ground, 0) }.Add<MN607_Murchant>();
        murchant._place = murchant.Node.LocalPosition;
        murchant.murchantAnim = murchant.Node.Figure(Guests.Get("mother"), new(-35, 0), 1.1f, order: Order);
        var cart = new Node("cart", murchant.Node) { LocalPosition = new(-418, 81 * CartSize, 0) };
        cart.Picture(back, Vector2.Zero, back.Size.Y * CartSize, Order - 1);
        cart.Picture(front, Vector2.Zero, front.Size.Y * CartSize, Order + 30);
        cart.Area(new(700, 680), new(0, 130));
        murchant.wagon = cart.Add<DropPlace>();
        // Two by two, one layer on the other.
        (murchant.wagon.Room, murchant.wagon.Spot) = (count, i => new(i == 4 ? -20 : (i % 2 * 266) - 153, 150 + (i / 2 * 124)));

        var bubble = Things.SpeechBubble(330, 230);
        murchant.textRoot = murchant.Node.Picture(bubble, new(115, 610), order: Order + 40).Node;
        murchant.textRoot.Words($"{count}", new(0, 4), 170, Colors.Ink, Order + 41);
        return murchant;
    }

    public void Hide()
    {
        textRoot.IsSwitchedOn = false;
        Node.LocalPosition = _place - new Vector3(FarAway, 0, 0);
    }

    /// <summary>Stands there already.</summary>
    public void Wait() => Node.LocalPosition = _place;

    public async Task Come(float seconds)
    {
        SetOut();
        await MoveTo(_place, seconds);
        murchantAnim.State.Set(0, "idle", loop: true);
    }

    /// <summary>Pulls the heavy cart away in a few tugs, and the boxes shake, the upper ones more.</summary>
    public async Task Leave(float seconds)
    {
        const int Tugs = 3;
        foreach (var (i, box) in wagon.Node.Children.Where(static thing => thing.Get<MN607_FruitBox>() is not null).Index())
            box.ShakePlace(new(5 * i, 2 * i), seconds);
        SetOut();
        for (var tug = 1; tug <= Tugs; tug++)
            await MoveTo(_place + new Vector3(FarAway * tug / Tugs, 0, 0), seconds / Tugs);
    }

    public void ShowCountText()
    {
        SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn401_03_number);
        textRoot.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(textRoot, 1.15f, 0.7f);
    }

    /// <summary>Keeps a box that lies on the cart; it goes along from now on.</summary>
    public void Load(MN607_FruitBox box)
    {
        box.Node.SetParent(wagon.Node);
        wagon.Node.PunchPlace(new(0, -14), 0.3f);
    }

    private void SetOut()
    {
        SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn607_01_wagon);
        murchantAnim.State.Set(0, "walk", loop: true);
    }

    private Task MoveTo(Vector3 place, float seconds) => Node.MoveLocalTo(place, seconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
}

namespace Tovana.Contents.Math.MO617;

/// <summary>A friend in a white shirt or a white car, who wants the crayon with the answer to a sum.</summary>
public sealed class MO617_Person : SumTarget
{
    /// <summary>The skins that crayons paint.</summary>
    private static readonly string[] s_paints = ["red", "orange", "yellow", "green", "blue", "purple", "pink"];

    private SkeletonRenderer _figure = null!;
    private SkeletonData? _driver;
    private Passenger? _passenger;

    private AnimationState Acting => _passenger?.State ?? _figure.State;

    /// <param name="figure">The friend, or the car.</param>
    /// <param name="driver">Who sits in the car.</param>
    public MO617_Person Want(SkeletonRenderer figure, SkeletonData? driver, string sum, Vector2 sumAt)
    {
        (_figure, _driver) = (figure, driver);
        Wear("white");
        Ask(sum, sumAt, order: 32);
        return this;
    }

    public void Play(string animation, bool loop = false)
    {
        if (loop)
            Acting.Set(0, animation, loop: true);
        else
            Acting.PlayOnce(animation);
    }

    /// <summary>Calls out, if nobody else speaks, and gives the length in seconds.</summary>
    public float Call(Cry cry) => _figure.Call(cry);

    /// <summary>The wheels turn.</summary>
    public void Drive(bool isOn) => _figure.State.Set(0, isOn ? "move" : "idle", loop: true);

    protected override void Dye(Color color)
    {
        Wear(Array.Find(s_paints, paint => Colors.Named(paint) == color)!);
        Play("correct");
    }

    private void Wear(string skin)
    {
        _figure.Skeleton.SetSkin(skin);
        if (_driver is null)
            return;
        // A car in another skin has empty windows.
        _passenger?.Node.Destroy();
        _passenger = _figure.Seat(_driver);
    }
}

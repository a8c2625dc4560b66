using static Tovana.Modules.Drives.Driving_SoundKey;

namespace Tovana.Modules.Drives;

/// <summary>The child drives a friend along a road. At each sign the car stops, and its number is read.</summary>
public sealed class DriveStage : RoadStage, IShowsOnCard
{
    /// <summary>The car stops so far before a sign; so far behind it the sign is met again by who comes back.</summary>
    private const float BeforeSign = 400, BehindSign = 350, BesideHost = 240, RevealSeconds = 0.5f, ApproachSeconds = 1.5f, GiftHeight = 130;

    public SkeletonRenderer driver = null!;

    /// <summary>Who waits at the end.</summary>
    public SkeletonRenderer host = null!;

    /// <summary>What the driver brings along for the host, if anything.</summary>
    public Picture? gift;

    public RoadSign[] signs = [];

    /// <summary>The land on the way. It gives way to the place where the friend wants to go, when the last sign is reached.</summary>
    public Node approach = null!;

    /// <summary>Keys of what is said: how to drive, what the driver wants, and what is said at the end.</summary>
    public string task = "", wish = "", arrival = "";

    /// <summary>Whether a number is read as tens and ones, which stand out one after the other.</summary>
    public bool readsPlaces;

    /// <summary>Whether a tune is heard at the goal.</summary>
    public bool endsWithTune;

    /// <summary>The sign at which the car stands, or by which it drives.</summary>
    private RoadSign? SignInSight => Array.Find(signs, sign => !sign.IsHidden && MathF.Abs(sign.Node.Position.X - drive.car.X) < BeforeSign + BehindSign);

    Node IShowsOnCard.OnCard => drive.car.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => SignInSight is { } sign ? [sign.Node] : [];

    bool IShowsOnCard.IsWorthShowing => SignInSight is not null;

    /// <summary>A hand that comes after each sign is brief.</summary>
    protected override float ShownSeconds => showsHand ? 1 : base.ShownSeconds;

    protected override IReadOnlyList<SkeletonRenderer> Riders => [driver];

    protected override async Task Run()
    {
        foreach (var (i, sign) in signs.Index())
        {
            var (x, isKnown) = (sign.Node.Position.X, false);
            drive.Meet(x - BeforeSign - BrakingWay, x + BehindSign, () =>
            {
                if (isKnown)
                    ReadAgain(sign);
                else
                    StopAtSign(i, x - BeforeSign).Forget();
                isKnown = true;
            });
        }
        driver.Hold(gift, GiftHeight);
        driver.State.Set(0, "greeting", loop: true);
        await Say(wish);
        await Board(driver, 0);
        await SetOff(task);
    }

    protected override DriveTouch CreateTouch()
    {
        var touch = base.CreateTouch();
        touch.FollowsLast = !showsHand;
        return touch;
    }

    protected override async Task Arrive()
    {
        progress.Swell();
        host.State.Set(0, "greeting", loop: true);
        await GetOut(driver, host.Node.Position.X - BesideHost);
        await Say(arrival);
        if (gift is not null)
            await driver.Give(host, gift, GiftHeight, Visit);
        if (endsWithTune)
            SoundLoader.PlaySfxFromKey(Driving_SoundKey.mn401_02_stageclear);
        await Celebrate(driver, host);
    }

    /// <summary>On the way back one only hears the numbers.</summary>
    protected override DriverLines LinesOf(SkeletonRenderer caller) => base.LinesOf(caller) with { Backwards = "" };

    /// <summary>The first time the car stops, and the number is read.</summary>
    private async Task StopAtSign(int index, float place)
    {
        await StopAt(place);
        Hit();
        progress.Light(index);
        if (index == signs.Length - 1)
            approach.ExFadeActive(false, ApproachSeconds);
        if (signs[index].IsHidden)
        {
            SoundLoader.PlaySfxFromKey(surprise);
            signs[index].Reveal();
            await Pause(RevealSeconds);
        }
        await Read(signs[index]);
        GoOn(index == signs.Length - 1 ? lastSign : "");
        if (showsHand)
            await ShowNextMove(Visit);
    }

    private Task Read(RoadSign sign) => Pause(MathF.Max(RestSeconds, Say(sign)));

    /// <summary>Says the number of a sign, and gives its length in seconds.</summary>
    internal float Say(RoadSign sign)
    {
        var length = SpokenNumber.Say(sign.Number);
        StandOut(sign);
        return length;
    }

    private void StandOut(RoadSign sign)
    {
        if (!readsPlaces)
            sign.Pulse();
        else
            foreach (var (part, start) in SpokenNumber.Parts(sign.Number).ToArray())
                DelayCallUtils.DelayCallCoroutine(this, start, () => sign.Pulse(part));
    }

    /// <summary>Whoever comes by again hears the number again, without a stop.</summary>
    private void ReadAgain(RoadSign sign)
    {
        if (drive.car.IsFree)
            Say(sign);
    }
}

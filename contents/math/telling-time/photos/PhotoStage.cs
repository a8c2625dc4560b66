namespace Tovana.Contents.Math.Clocks;

/// <summary>A photo comes out of the camera, the child sets its clock to the time at which it was taken, and the photo comes to life.</summary>
public sealed class PhotoStage : SetTimeStage
{
    private const float ClockSize = 0.62f, PhotoSize = 0.6f, SlideSeconds = 3, MoveSeconds = 0.6f, FlashSeconds = 0.5f, DevelopSeconds = 1.8f, LifeSeconds = 5, LeaveSeconds = 1, SignSeconds = 1, OutOfSight = 1000, LookSeconds = 1.2f, BetweenBursts = 0.4f, BurstSeconds = 1.9f;

    /// <summary>How fast the clock goes to where the child begins, in minutes a second. It is there before the photo lies.</summary>
    private const float ClockPace = 144;

    // The photo lies in front, and then the clock.
    private static readonly Vector2 s_clockAside = new(-478, -10), s_clockAhead = new(-290, 0);
    private static readonly Vector2 s_caption = new(0, -284);
    private static readonly Vector2 s_photoAhead = new(222, -90), s_photoAside = new(432, 50), s_slot = new(432, 330);

    /// <summary>Of the photo: it bursts there, and hides nobody.</summary>
    private static readonly Vector3[] s_corners = [new(-400, 280, 0), new(400, 280, 0), new(-400, -280, 0), new(400, -280, 0)];

    private static readonly ParticleSettings s_longBurst = Particles.Burst with
    {
        Also = [.. Particles.Burst.Also.Select(static kind => kind with { Life = (1.4f, BurstSeconds), Gravity = kind.Gravity / 4 })],
    };

    public Moment photo = null!;

    /// <summary>The camera, and the light that comes out of it.</summary>
    public Node camera = null!;
    public SpriteRenderer flash = null!;

    /// <summary>The time to which the clock goes before the question, in minutes.</summary>
    public int start;

    /// <summary>The keys of what is said before the question; nothing in most stages.</summary>
    public string opening = "";

    /// <summary>The keys of the question and its answer, of what one hears in the photo, and of what somebody says there.</summary>
    public string question = "", answer = "", noise = "", words = "";

    /// <summary>Flies around when the time is right.</summary>
    public ParticleSystem party = null!;

    /// <summary>How often it does. After more than one the clock shines, too.</summary>
    public int bursts = 1;

    private Node _caption = null!;

    protected override void OnCreate()
    {
        var (hour, minute) = TimeWords.HourAndMinute(time);
        _caption = photo.Node.Words($"{hour}:{minute:00}", s_caption, 84, Colors.Ink, order: 100).Node;
        _caption.IsSwitchedOn = false;
        (clock.Node.LocalPosition, clock.Node.LocalScale) = (new(s_clockAside, 0), new(ClockSize, ClockSize, 1));
        photo.Node.IsSwitchedOn = sign.Node.IsSwitchedOn = flash.Node.IsSwitchedOn = false;
        sign.Show(time);
        StaysHere(photo.Node);
    }

    protected override async Task Ask()
    {
        await Pause(1);
        SoundLoader.PlaySfxFromKey(Photo_SoundKey.mm603_camera_1);
        camera.Pulse(1.12f, 0.3f);
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(Photo_SoundKey.mm605_flash_2);
        flash.Node.IsSwitchedOn = true;
        flash.FadeTo(0, FlashSeconds);
        await Pause(DevelopSeconds);
        SoundLoader.PlaySfxFromKey(Photo_SoundKey.mm605_polaroid_1);
        photo.Node.IsSwitchedOn = true;
        (photo.Node.LocalPosition, photo.Node.LocalScale) = (new(s_slot, 0), new(0.2f, 0.2f, 1));
        photo.Node.ScaleTo(1, SlideSeconds);
        photo.Node.MoveLocalTo(s_photoAhead, SlideSeconds);
        clock.RunTo(start, MathF.Min(SlideSeconds, TurningClock.OnDial(start - (int)clock.Minutes) / ClockPace), Visit).Forget();
        await Pause(SlideSeconds);
        await Say(opening);
        BeginTask(question);
        SoundLoader.PlaySfxFromKey(Photo_SoundKey.mm605_clockup_1);
        await Arrange(s_clockAhead, 1, s_photoAside, PhotoSize);
        sign.Node.PopUp(SignSeconds, 0.2f);
    }

    protected override async Task Succeed()
    {
        sign.Node.ExFadeActive(false, 0.3f);
        await Arrange(s_clockAside, ClockSize, s_photoAhead, 1);
        var end = Game.Clock.Time + LifeSeconds;
        photo.Live();
        Celebrate().Forget();
        _caption.PopUp();
        SoundLoader.PlaySfxFromKey(noise);
        await Say(answer);
        await Say(words);
        await Wait.Until(() => Game.Clock.Time >= end, Visit);
        SoundLoader.PlaySfxFromKey(Photo_SoundKey.mn417_stageclear_2);
        if (bursts > 1)
        {
            party.PlayOnce(clock.Node.Position);
            clock.Strike();
        }
        if (!IsLastStage)
            photo.Node.MoveLocalYTo(OutOfSight, LeaveSeconds).Ease(Ease.InQuad);
        await Pause(LeaveSeconds);
    }

    private async Task Celebrate()
    {
        // Where there is more of it, one first sees what happens in the photo.
        if (bursts > 1)
            await Pause(LookSeconds);
        party.PlayOnce(photo.Node.Position);
        for (var i = 1; i < bursts; i++)
        {
            await Pause(BetweenBursts);
            Node.Effect(s_longBurst, order: party.SortingOrder).PlayOnce(photo.Node.Position + s_corners[i % s_corners.Length]);
        }
    }

    private Task Arrange(Vector2 clockAt, float clockSize, Vector2 photoAt, float photoSize)
    {
        clock.Node.ScaleTo(clockSize, MoveSeconds);
        clock.Node.MoveLocalTo(clockAt, MoveSeconds);
        photo.Node.ScaleTo(photoSize, MoveSeconds);
        photo.Node.MoveLocalTo(photoAt, MoveSeconds);
        return Pause(MoveSeconds);
    }
}

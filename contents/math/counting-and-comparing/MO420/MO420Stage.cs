namespace Tovana.Contents.Math.MO420;

/// <summary>A row of seats, and three groups of singers. The child brings the two that fill the row.</summary>
public sealed class MO420Stage : AskingStage
{
    private const float WalkersApart = 128, GoneSeconds = 0.4f, SitSeconds = 0.6f, CheerSeconds = 1.5f, EmptySeconds = 0.3f, RingSeconds = 1.6f;

    public MO420Seats seats = null!;
    public MO420Peoples[] groups = [];
    public StageCurtain curtain = null!;

    /// <summary>Shows how many seats there are.</summary>
    public Node number = null!;

    public ParticleSystem song = null!;

    /// <summary>The keys of what is said when all sit, and of the sum.</summary>
    public string full = "", sum = "";

    /// <summary>Whether another row of seats comes next, for which the curtain has to fall.</summary>
    public bool isLastOfRow;

    private IEnumerable<MO420People> Everybody => groups.SelectMany(static group => group.people);

    /// <summary>From the left, as the sum names them.</summary>
    private IEnumerable<MO420Peoples> Seated => groups.Where(static group => group.correct).OrderBy(static group => group.fromRight);

    protected override async Task Run()
    {
        if (IsFirstStage)
            await Task.WhenAll(WalkIn(), Say(MO420_SoundKey.kr_mo420_na_01));
        else
            PopUp(Everybody.Select(static person => person.Node));
        if (!curtain.IsOpen)
        {
            SoundLoader.PlaySfxFromKey(MO420_SoundKey.mn405_01_curtainclose_02);
            await curtain.Open();
        }
        else if (!IsFirstStage)
            await Pause(1);
        PopUp(groups.Select(static group => group.count).Append(number));
        if (IsFirstStage)
            ShowNextMove(Visit).Forget();
        GiveTask(task, [number, .. groups.Select(static group => group.count)]);
    }

    protected override bool CountsSlips => true;

    protected override void OnCreate()
    {
        foreach (var hidden in groups.Select(static group => group.count).Append(number).Concat(IsFirstStage ? [] : Everybody.Select(static person => person.Node)))
            hidden.IsSwitchedOn = false;
        seats.Place.Takes = static piece => piece.Node.Get<MO420Peoples>() is { correct: true };
        foreach (var group in groups)
        {
            group.Piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO420_SoundKey.mo523_03_dragtouch);
            group.Piece.Dropped += drop => Judge(group, drop);
            group.Piece.Settled += () => Seat(group).Forget();
        }
    }

    /// <summary>All come from the left, those with the longest way first.</summary>
    private Task WalkIn()
    {
        SoundLoader.PlaySfxFromKey(MO420_SoundKey.mo440_03_footstepsingle);
        var edge = (CameraUtils.WorldWidth(Game.Screen.MainCamera!) / -2) - WalkersApart;
        return Task.WhenAll(Everybody.OrderByDescending(static person => person.Node.Position.X).Select((person, i) => person.Walk(edge - (i * WalkersApart))));
    }

    private void Judge(MO420Peoples group, Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
            SoundLoader.PlaySfxFromKey(MO420_SoundKey.mn509_02_objectdrop);
            return;
        }
        SoundLoader.PlaySfxFromKey(MO420_SoundKey.ld602_02_bounce_01);
        foreach (var person in group.people)
            person.Sulk();
        MissAndHelp();
        // They only missed the seats.
        if (group.correct)
            return;
        // With a first group that is wrong the one that comes next may be too small or too big.
        SoundLoader.PlayFromKeyIfNonePlaying(group.people.Length > seats.Free ? MO420_SoundKey.TooMany
            : IsBegun ? MO420_SoundKey.NoMatch : MO420_SoundKey.NoPartner);
    }

    private async Task Seat(MO420Peoples group)
    {
        seats.Seat(group);
        if (seats.Free > 0)
        {
            await GoOn(async () =>
            {
                await Pause(SitSeconds);
                await Say(MO420_SoundKey.Free.Of(seats.Free));
            });
            return;
        }
        SoundLoader.PlaySfxFromKey(MO420_SoundKey.mn607_07_marimba);
        await Pause(SitSeconds);
        await Sing();
        CompleteStage();
    }

    private async Task Sing()
    {
        await Pause(0.2f);
        foreach (var group in groups.Where(static group => !group.correct))
            group.Node.ScaleTo(0, GoneSeconds).Ease(Ease.InBack);
        song.PlayOnce();
        Cheer();
        await Task.WhenAll(Say(full), Call());
        await Pause(1.3f);
        var seconds = SoundLoader.PlayFromKey(sum);
        foreach (var group in Seated)
        {
            group.Remind();
            await Pause(seconds / 3);
        }
        number.Pulse(1.3f, 0.6f, 2);
        await Pause(seconds / 3);
        Cheer();
        await Pause(CheerSeconds);
        await Leave();
        if (IsLastStage)
            return;
        // The curtain has a sound of its own.
        if (isLastOfRow)
        {
            SoundLoader.PlaySfxFromKey(MO420_SoundKey.mn405_02_curtainopen_02);
            await curtain.Close();
            // Behind it the seats are changed.
            await Pause(1);
            return;
        }
        await Pause(EmptySeconds);
        SoundLoader.PlaySfxFromKey(MO420_SoundKey.mn401_02_stageclear);
        await Pause(RingSeconds);
    }

    /// <summary>The number of seats swells when it is said.</summary>
    private async Task Call()
    {
        await Pause(1);
        number.Pulse(1.3f);
    }

    private void Cheer()
    {
        foreach (var person in Seated.SelectMany(static group => group.people))
            person.Cheer();
    }

    private Task Leave()
    {
        foreach (var thing in Seated.SelectMany(static group => group.people.Select(static person => person.Node).Append(group.count)).Append(number))
            thing.ScaleTo(0, GoneSeconds).Ease(Ease.InBack);
        return Pause(GoneSeconds);
    }
}

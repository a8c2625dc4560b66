namespace Tovana.Contents.Math.MN505;

/// <summary>A parade: the people of the village come one by one, and the child beats the drum for them.</summary>
public sealed class MN505_Stage01 : StageBase, IShowsOnCard
{
    private const float FarAway = 1300, Apart = 0.85f, DrumSeconds = 3, SecondsOfABeat = 1;

    /// <summary>At first there is only the drum.</summary>
    private const float SecondsAlone = 4;

    /// <summary>In the order in which they come.</summary>
    public MN505People[] peoples = [];

    /// <summary>Can also be beaten while somebody speaks, as this is no task.</summary>
    public ClickableObject drum = null!;

    private bool _isBeaten;

    /// <summary>When the drum sounds again.</summary>
    private double _restsUntil;

    /// <summary>The card shows the village.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override async Task Run()
    {
        drum.OnClick += (_, _) => Beat();
        await Task.WhenAll([Say(MN505_SoundKey.Welcome), Invite(), .. peoples.Select(static (person, i) => person.WalkFrom(person.Node.Position - new Vector3(FarAway, 0, 0), SecondsAlone + (i * Apart)))]);
        Swell();
        if (!_isBeaten)
            await Say(MN505_SoundKey.TouchDrum);
        await Pause(DrumSeconds);
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.mn505_Indian_foot);
        await Task.WhenAll(peoples.Select(static person => person.WalkTo(person.Node.Position + new Vector3(FarAway, 0, 0))));
        CompleteStage();
    }

    private async Task Invite()
    {
        await Pause(1);
        Swell();
        await Pause(SecondsAlone - 1);
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.mn505_Indian_foot);
    }

    private void Swell() => drum.Node.Pulse(1.2f, 0.8f, 3);

    private void Beat()
    {
        if (Game.Clock.Time < _restsUntil)
            return;
        (_isBeaten, _restsUntil) = (true, Game.Clock.Time + SecondsOfABeat);
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.mn505_tom);
        drum.Node.Pulse(1.15f, 0.3f);
        foreach (var person in peoples)
            person.Node.PunchPlace(new(0, 30), 0.4f, 1);
    }
}

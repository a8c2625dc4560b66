namespace Tovana.Contents.Social.SE405;

/// <summary>What a tidy room is good for: the child turns on the radio, friends come, and there is room to dance.</summary>
public sealed class SE405_Video : GameRound<SE405_ShareData>
{
    private const float DanceSeconds = 4;

    private static readonly Vector2 s_middle = new(0, -420);

    /// <summary>Who comes to dance, and where to.</summary>
    public (SkeletonRenderer Who, Vector2 To)[] guests = [];

    public ParticleSystem party = null!;
    public Node radio = null!;

    /// <summary>What comes out of it.</summary>
    public ParticleSystem notes = null!;

    protected override void SetUp() => radio.IsSwitchedOn = false;

    protected override async Task Play()
    {
        SoundLoader.PlaySfxFromKey(SE405_SoundKey.mo523_01_smalldrop);
        radio.PopUp();
        TellAndAsk(SE405_SoundKey.kr_se405_mn_08, SE405_SoundKey.radio);
        await Touch(radio, SE405_SoundKey.radio);
        SoundLoader.PlaySfxFromKey(SE405_SoundKey.turn_on);
        SoundLoader.PlayBgm(SE405_SoundKey.dance, 0.5f);
        notes.Play();
        await Task.WhenAll([manager.Walk(s_middle), .. guests.Select(guest => guest.Who.Go(new(guest.To, 0), Gait.Walk, Visit, 2))]);
        foreach (var dancer in guests.Select(static guest => guest.Who).Append(manager.mini))
            dancer.State.Set(0, "dance", loop: true);
        party.PlayOnce();
        await Pause(DanceSeconds);
        await Say(SE405_SoundKey.thanks);
        await Pause(0.5f);
    }
}

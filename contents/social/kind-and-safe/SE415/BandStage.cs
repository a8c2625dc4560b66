namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>One musician alone sounds thin. With each friend another part of the song is heard.</summary>
public sealed class BandStage : SE415_Stage
{
    private const float ListenSeconds = 2, Called = 1.12f, CallSeconds = 0.6f;

    private static readonly string[] s_parts = [SE415_SoundKey.music_0, SE415_SoundKey.music_1, SE415_SoundKey.music_2, SE415_SoundKey.music_3];

    private SongParts _song = null!;
    private Tween? _call;

    protected override string Rest => "drum";

    protected override void OnCreate()
    {
        base.OnCreate();
        _song = Node.Add<SongParts>(static song => song.parts = s_parts);
        // They come in the order of the song.
        place.Takes = piece => piece.Node == Next?.Node;
        // Whoever reaches for somebody else hears whose turn it is.
        foreach (var helper in helpers)
            WhenTapped(helper.Node, () =>
            {
                helper.Node.SayNo();
                SoundLoader.PlaySfxFromKey(SE415_SoundKey.smalldrop);
                SoundLoader.PlayFromKeyIfNonePlaying(SE415_SoundKey.NotYet);
            }).ClickPredicate += (_, _) => helper != Next;
    }

    protected override async Task Try()
    {
        _song.Begin();
        // What carries the song takes the place of the lecture's music until they have played.
        SoundLoader.PlayBgm(SE415_SoundKey.BandGround, 0);
        Play(hero, 0);
        await Say(SE415_SoundKey.narr_8);
        Call();
    }

    protected override void Join(SkeletonRenderer helper, int number)
    {
        Play(helper, number + 1);
        Call();
    }

    protected override async Task Manage()
    {
        await Pause(ListenSeconds);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.cheer);
        await Say(SE415_SoundKey.narr_11);
        _song.Hush();
        SoundLoader.PlayBgm();
    }

    private void Play(SkeletonRenderer musician, int part)
    {
        musician.State.Set(0, "drum", loop: true);
        _song.Join(s_parts[part]);
    }

    /// <summary>Whoever comes next waves, and swells; the others wait for their turn.</summary>
    private void Call()
    {
        _call?.Kill();
        foreach (var helper in helpers)
            helper.Node.Get<LoosePiece>()!.Enabled = helper == Next;
        Next?.State.Set(0, "greeting", loop: true);
        _call = Next?.Node.Pulse(Called, CallSeconds, 60);
    }
}

namespace Tovana.Contents.Social.SE602;

/// <summary>A boy gets a swim ring.</summary>
public sealed class GiftStage : MomentStage
{
    private const float RingSize = 130, WornHeight = 90, WornAt = 24, SecondsToLook = 0.5f, SecondsOfJoy = 1.2f;
    private const int Twinkles = 4;

    private static readonly Picture s_ring = Things.SwimRing(Colors.Green, Colors.Yellow), s_worn = Things.SwimRing(Colors.Green, Colors.Yellow, isWorn: true);

    public SE602_Pool pool = null!;
    public string gift = "";

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, gift);

    protected override async Task Happen()
    {
        var home = friend.Node.Position;
        friend.Hold(s_ring, RingSize);
        SoundLoader.PlaySfxFromKey(SE602_SoundKey.glitter);
        Glitter().Forget();
        await Pause(SecondsToLook);
        await Say(hi);
        await Task.WhenAll(Say(gift), friend.Give(speaker, s_ring, RingSize, Visit));
        speaker.Hold(null);
        speaker.Put(Fit.Waist, s_worn, WornHeight, new(0, WornAt));
        Cheer();
        await Pause(SecondsOfJoy);
        await friend.Go(home, Gait.Walk, Visit);
    }

    /// <summary>The ring shines, so that one sees what the boy looks at.</summary>
    private async Task Glitter()
    {
        var shine = Node.Effect(Particles.Twinkle, order: 60);
        for (var twinkle = 0; twinkle < Twinkles; twinkle++)
        {
            shine.PlayOnce(friend.Bone("hand").Position);
            await Pause(SecondsToLook);
        }
    }

    protected override async Task GoOn()
    {
        foreach (var (one, side) in new[] { (friend, 0.4f), (speaker, -0.4f) })
        {
            await pool.Enter(one, side, Visit);
            SoundLoader.PlaySfxFromKey(SE602_SoundKey.splash);
        }
        Cheer();
        await Pause(1);
    }
}

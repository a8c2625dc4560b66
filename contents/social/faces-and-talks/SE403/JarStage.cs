namespace Tovana.Contents.Social.SE403;

/// <summary>A jar of biscuits that somebody can't open.</summary>
public sealed class JarStage : MomentStage
{
    private const float JarSize = 170, BiscuitSize = 80, Aside = 165;

    protected override void OnCreate()
    {
        base.OnCreate();
        speaker.Skeleton.ScaleX = -1;
        speaker.Hold(Jar(isOpen: false), JarSize);
    }

    protected override async Task Happen()
    {
        speaker.State.Set(0, "tug", loop: true);
        await Say(hi);
        speaker.State.Set(0, "idle", loop: true);
        speaker.Feel(Mood.Sad);
    }

    protected override async Task GoOn()
    {
        speaker.Feel(Mood.Calm);
        await speaker.Give(friend, Jar(isOpen: false), JarSize, Visit);
        await Pause(friend.State.PlayOnce("tug").Duration / 2);
        SoundLoader.PlaySfxFromKey(SE403_SoundKey.lid);
        friend.Hold(Jar(isOpen: true), JarSize);
        await Pause(0.9f);
        Node.Picture(Jar(isOpen: true), friend.Node.Position.AsVector2() + new Vector2(-Aside, JarSize / 2), JarSize, order: 20);
        foreach (var one in new[] { speaker, friend })
        {
            one.Hold(Pictures.Get("cookie"), BiscuitSize);
            one.State.PlayOnce("eat");
        }
        SoundLoader.PlaySfxFromKey(SE403_SoundKey.crunch);
        await Pause(1.2f);
    }

    private static Picture Jar(bool isOpen) => Picture.Draw($"jar of biscuits {isOpen}", 150, 190, p =>
    {
        p.Solid(Craft.Box(0, -16, 136, 150, 34), Color.Rgb(0xD5EEF7));
        foreach (var spot in new Vector2[] { new(-30, -58), new(30, -56), new(0, -24), new(-34, 6), new(34, 8) })
            p.Draw(Pictures.Get("cookie"), Rect.Around(spot, new(58)));
        p.Fill(Craft.Box(-46, -10, 12, 90, 6), Color.White.WithAlpha(0.6f));
        if (!isOpen)
            p.Solid(Craft.Box(0, 70, 124, 34, 12), Colors.Red);
    });
}

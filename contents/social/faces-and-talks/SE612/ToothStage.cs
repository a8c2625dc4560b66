namespace Tovana.Contents.Social.SE612;

/// <summary>A girl has lost a tooth, and still can bite into an apple.</summary>
public sealed class ToothStage : ChatStage
{
    private const float ToothSize = 110, AppleSize = 90;

    /// <summary>A front tooth that fell out by itself has no root any more. It hangs below the hand, which would hide it.</summary>
    private static readonly Picture s_tooth = Picture.Draw("milk tooth", 60, 146, static p =>
        p.At(0, -41, static p => p.Solid(Shape.Rounded(14, new(-22, 26), new(22, 26), new(26, -26), new(-26, -26)), Color.White, 7)));

    /// <summary>Lies on the table.</summary>
    public Node apple = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The question about biting into it is on a card, and whoever takes the real one hears what is asked.
        StaysHere(apple);
    }

    protected override async Task Happen()
    {
        friend.Hold(s_tooth, ToothSize);
        friend.Feel(Mood.Surprised);
        SoundLoader.PlaySfxFromKey(SE612_SoundKey.pop);
        await Say(hi);
        friend.Feel(Mood.Calm);
    }

    protected override async Task GoOn()
    {
        apple.ExFadeActive(false, 0.2f);
        friend.Hold(Pictures.Get("red apple"), AppleSize);
        SoundLoader.PlaySfxFromKey(SE612_SoundKey.crunch);
        await Pause(friend.State.PlayOnce("eat").Duration);
        await Say(SE612_SoundKey.can_2);
        foreach (var one in new[] { speaker, friend })
            one.State.PlayOnce("clear");
    }
}

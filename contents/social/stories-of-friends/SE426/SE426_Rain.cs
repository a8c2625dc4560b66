using Tovana.Contents.Social.SE614.Scripts.Animation;

namespace Tovana.Contents.Social.SE426.Scripts;

/// <summary>It rains on one of two friends; the other one has an umbrella that is large enough for both.</summary>
public sealed class SE426_Rain : SE614_Ani
{
    private const float UmbrellaHeight = 400;

    private static readonly Vector2 s_umbrella = new(90, 395);

    public override async Task BeforeRecord(CancellationToken visit)
    {
        sad.State.Set(0, "shiver", loop: true);
        sad.Feel(Mood.Sad);
        await Say(SE426_SoundKey.sad_1, visit);
    }

    public override async Task AfterRecord(CancellationToken visit)
    {
        foreach (var one in new[] { sad, friend })
            one.Feel(Mood.Glad);
        await friend.Hug(sad, visit);
        await Say(SE426_SoundKey.end_1, visit);
    }

    protected override void OnCreate()
    {
        Node.AddRain();
        friend.Node.Picture(Pictures.Get("umbrella").Tint(Colors.Yellow), s_umbrella, UmbrellaHeight, friend.SortingOrder - 1);
    }
}

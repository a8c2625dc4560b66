namespace Tovana.Modules.Maps;

/// <summary>Says some lines before the first task. One sees what they are about: the land from above with its numbers, or who is there.</summary>
public sealed class WelcomeStage : StageBase
{
    private const float FadeSeconds = 0.35f, NumbersSeconds = 1.5f, SecondsToLook = 2, LineSeconds = 4;

    public (string Line, bool IsOfTheLand)[] lines = [];
    public NumberMap map = null!;

    /// <summary>The places that are missing there.</summary>
    public int[] missing = [];

    /// <summary>Those who are there, and where they are. As large as the land from above, it hides that.</summary>
    public Node friends = null!;

    protected override void OnCreate()
    {
        map.Look(map.Above);
        (friends.Position, friends.LocalScale) = (new(map.Above.Place, 0), new(map.Above.Size / (Screen.Height / 2)));
        friends.IsSwitchedOn = !lines[0].IsOfTheLand;
        foreach (var place in map.Places)
            place.HidePlate();
        foreach (var place in missing)
        {
            map.Places[place].Build(isBuilt: false);
            map.Places[place].HidePlate();
        }
    }

    protected override async Task Run()
    {
        var isNew = true;
        foreach (var (i, (line, isOfTheLand)) in lines.Index())
        {
            if (friends.IsSwitchedOn == isOfTheLand)
                friends.ExFadeActive(!isOfTheLand, FadeSeconds);
            if (!isOfTheLand)
                Greet();
            else if (isNew)
                ShowNumbers().Forget();
            isNew &= !isOfTheLand;
            // First one has a look.
            if (i == 0)
                await Pause(SecondsToLook);
            await Task.WhenAll(Say(line), Pause(LineSeconds));
        }
        SoundLoader.PlayBgm();
        CompleteStage();
    }

    private void Greet()
    {
        foreach (var friend in friends.FindAll<SkeletonRenderer>(Among.All))
            friend.State.PlayOnce("greeting");
    }

    /// <summary>One after the other, as one counts.</summary>
    private async Task ShowNumbers()
    {
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_map);
        foreach (var (i, place) in map.Places.Index())
        {
            place.Reveal(isKnown: !missing.Contains(i));
            await Pause(NumbersSeconds / map.Places.Count);
        }
    }
}

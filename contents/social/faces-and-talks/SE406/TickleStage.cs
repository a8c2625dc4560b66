/*
 * Lets two feathers fly to the girl and the boy and stroke them while they laugh and dance; later
 * the boy takes a feather in his hand and runs over to her. The scene sets up feathers with one
 * for the girl first and one for the boy second, and Happen relies on that.
 */
namespace Tovana.Contents.Social.SE406.Scripts;

/// <summary>The wind brings feathers, which tickle both.</summary>
public sealed class TickleStage : SE406_Stage
{
    public const float FeatherHeight = 170;

    private const float LookSeconds = 1, FlightSeconds = 1.3f, Belly = 230, Near = 270, Stroke = 60, StrokeSeconds = 0.22f;

    public static Picture Feather { get; } = Pictures.Get("feather").Tint(Colors.Purple);

    /// <summary>One for each.</summary>
    public Node[] feathers = [];

    protected override async Task Happen()
    {
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.wind);
        await Task.WhenAll(Fly(feathers[0], girl), Fly(feathers[1], boy));
        Feel(Mood.Glad);
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.giggle);
        Both("dance");
        // Not awaited, so the strokes go on while the line is spoken.
        foreach (var feather in feathers)
            Tickle(feather).Forget();
        await Say(SE406_SoundKey.kr_se406_fch_01);
        await Pause(0.4f);
    }

    protected override async Task GoOn()
    {
        // He holds the same picture at the same height as the feathers that vanish here, as if he
        // had caught one.
        boy.Hold(Feather, FeatherHeight);
        foreach (var feather in feathers)
            feather.IsSwitchedOn = false;
        Both("dance");
        await Task.WhenAll(Run(boy, girl.Node.Position.X + Near, 0.6f), Say(SE406_SoundKey.kr_se406_na_05_2));
        await Say(SE406_SoundKey.tickle_me);
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.giggle);
        Both("clear");
        await Pause(1.2f);
    }

    private Task Fly(Node feather, SkeletonRenderer friend) =>
        feather.MoveTo(friend.Node.Position + new Vector3(0, Belly, 0), FlightSeconds).Ease(Ease.InOutSine).Finished(Visit);

    private async Task Tickle(Node feather)
    {
        // Six strokes of 60, right and left in turn, take about 1.3 seconds and end where they
        // began.
        for (var i = 0; i < 6; i++)
            await feather.MoveBy(new(i % 2 == 0 ? Stroke : -Stroke, 0), StrokeSeconds).Finished(Visit);
    }
}

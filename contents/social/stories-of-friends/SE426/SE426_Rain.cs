using Tovana.Contents.Social.SE614.Scripts.Animation;

namespace Tovana.Contents.Social.SE426.Scripts;

/// <summary>It rains on one of two friends; the other one has an umbrella that is large enough for both.</summary>
public sealed class SE426_Rain : SE614_Ani
{
    /// <summary>Its handle is in the hand, and its roof above the head.</summary>
    private static readonly Vector2 s_umbrella = new(6, 190);

    public override async Task BeforeRecord(CancellationToken visit)
    {
        sad.State.Set(0, "shiver", loop: true);
        sad.Feel(Mood.Sad);
        await SoundLoader.Say(SE426_SoundKey.sad_1, visit);
    }

    public override async Task AfterRecord(CancellationToken visit)
    {
        foreach (var one in new[] { sad, friend })
            one.Feel(Mood.Glad);
        await friend.Hug(sad, visit);
        sad.SortingOrder = friend.SortingOrder;
        await SoundLoader.Say(SE426_SoundKey.end_1, visit);
    }

    protected override void OnCreate()
    {
        friend.State.Set(0, "hold", loop: true);
        friend.Bone("hand").Picture(s_large, s_umbrella, order: friend.SortingOrder - 1);
        // It falls behind whoever is under the umbrella, and on whoever isn't.
        var rain = Node.AddRain();
        (rain.SortingLayer, rain.SortingOrder) = (friend.SortingLayer, friend.SortingOrder - 2);
        sad.SortingOrder = rain.SortingOrder - 1;
    }

    private static readonly Picture s_large = Picture.Draw("large umbrella", 480, 440, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 150).Line(0, -186).Curve(0, -212, -30, -212, -30, -186)), Colors.Wood, 13);
        var roof = Shape.Draw(static o => o.Move(-232, 76).Curve(-190, 216, 0, 216).Curve(190, 216, 232, 76).Curve(176, 108, 116, 76).Curve(58, 108, 0, 76).Curve(-58, 108, -116, 76).Curve(-176, 108, -232, 76).Close());
        p.Solid(roof, Colors.Yellow, 9);
        p.Within(roof, static p => p.Stroke(Shape.Draw(static o => o.Move(-116, 70).Curve(-80, 180, 0, 216).Curve(80, 180, 116, 70)), Colors.Yellow.Darker(0.15f), 6));
    });
}

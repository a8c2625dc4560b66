/*
 * Puts the mission together: it lists the films and adds four stages in order, from the smell and
 * the call over the trail and the dung heap to the farewell. Stages two and three are filled by
 * SmellTrail and DungYard; the others get their scenery and parts here, before they run, since
 * E0961_Stage02 reads its emoticonSelection and call without a null check.
 */
using Tovana.Contents.Exp.E0961.Scripts;

namespace Tovana.Contents.Exp.E0961;

/// <summary>Something smells. The child follows the trail to a cow, and heaps up her dung.</summary>
[SoundsOf(typeof(FarmAnimal)), SoundsOf(typeof(Dung))]
public sealed class E0961Scene : MissionScene
{
    /// <summary>
    /// The list is made on first use and then kept in the backing field. A film that a stage plays
    /// is named here as well as there.
    /// </summary>
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        SmellStory.SniffsTheAir, SmellStory.HoldsItsNose, SmellStory.IsSurprised, SmellStory.Laughs, SmellStory.Calls, SmellStory.IsPrecious,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xC9DE93), steps: 5);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(470, 190), new(480, 360)));
        scene.Stage<E0961_Stage02>(static stage =>
        {
            stage.records = 5;
            Backdrops.Park.In(Season.Spring).AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-500, -370), size: 1.2f);
            // The order of the faces must match s_answers in E0961_Stage02, which takes the film
            // by the index of the choice: 0 is the held nose, 1 the astonished face, 2 the grin.
            // Without a choice it takes 0.
            stage.emoticonSelection = PlavoExpEmoticonSelection.Add(stage.Node, [HeldNose, Pictures.Get("astonished face"), Pictures.Get("grinning squinting face")], new(0, 250));
            stage.call = IncomingCall.Add(stage.Node, Guests.Get("farmer"), Color.Rgb(0xCFE8A9));
        });
        scene.Stage<E0961_Stage08>(SmellTrail.Draw);
        scene.Stage<E0961_Stage10>(DungYard.Fill);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.records = 3;
            stage.Node.Add<NextMark>();
            Backdrops.Pasture.In(Season.Spring).AddTo(stage.Node);
            stage.films = [SmellStory.IsPrecious];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xCFE8A9), E0961_SoundKey.kr_E0961_bi_06);
        });
    }

    /// <summary>
    /// The initializer draws it once, and later reads return the same picture.
    /// </summary>
    private static Picture HeldNose { get; } = Picture.Draw("face that holds its nose", 200, 200, static p =>
    {
        // The face goes first, because the green cheeks and the fingers are painted over it.
        p.Draw(Pictures.Get("expressionless face"), Rect.Around(new(0, 4), new(200)));
        foreach (var x in new[] { -58, 58 })
            p.Fill(Shape.Circle(new(x, -14), 22), Colors.Green.WithAlpha(0.45f));
        // Thumb and finger come from the side, so that the mouth is seen.
        foreach (var (y, turn) in new[] { (8f, 12f), (-18, -14) })
            p.At(Craft.Turned(52, y, turn), static p => p.Solid(Craft.Box(0, 0, 104, 30, 15), Color.Rgb(0xF7C9A3), 5));
    });
}

/*
 * Puts the lecture together from three stages: an intro, the play stage where the blocks are used,
 * and an outro at night with a photo. Intro and play stage each get a building site of their own,
 * so they share no progress. The play stage is also given the objects it controls, the kinds of
 * blocks and an answer. Two helpers make the animals and the guide, all with hard hats.
 */
using Do = Tovana.Contents.Coding.C0662.ECodingActionType;

namespace Tovana.Contents.Coding.C0662;

/// <summary>On a building site a tower crane does what the child has put into its line: it builds a house and a hut, and shows what else it can do.</summary>
public sealed class C0662Scene : CodingScene
{
    /// <summary>
    /// With one command to a slot, both buildings take more than one run: four loads of bricks and
    /// three of wood make seven.
    /// </summary>
    private const int Slots = 5;

    protected override void Build()
    {
        var scene = new LectureScene<PlavoCodingPrograming_Entry, PlavoCodingPrograming_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.White);
        scene.Share.AddPhotoLight();
        scene.Stage<C0662LectureIntro>(static stage => stage.crane = BuildingSite.Add(stage.Node));
        scene.Stage<C0662PlayStage>(static stage =>
        {
            var crane = BuildingSite.Add(stage.Node);
            stage.crane = crane;
            // Each machine pauses and resets only itself, and the crane doesn't pass these calls
            // on, so a new machine must be listed too. The wood stack is no IWorldObject and has
            // nothing to reset.
            stage.worldObjects =
            [
                crane, crane.cargoTruck, crane.house, crane.building, crane.architect,
                Tapped(stage.Node, "dog", new(-655, -200), 0.5f, C0662_SoundKey.Dog),
                Tapped(stage.Node, "cat", new(84, -206), 0.4f, C0662_SoundKey.Cat),
            ];
            stage.AddProgram(
                Slots,
                new BlockKind(Do.MoveCargo, SitePictures.Bricks, Colors.Red),
                new BlockKind(Do.MoveMaterial, SitePictures.Beams, Colors.Orange),
                new BlockKind(Do.Turn360, CranePictures.Doing(0, Symbol.Again), Colors.Blue),
                new BlockKind(Do.ControlAngle, CranePictures.Doing(24, Symbol.Down, Symbol.Up), Colors.Green),
                new BlockKind(Do.LightOn, Pictures.Get("light bulb"), Colors.Yellow));
            stage.answer = [Do.MoveCargo, Do.MoveMaterial, Do.LightOn];
        });
        scene.Stage<ProgLectureOutroStage>(static stage =>
        {
            // Only the backdrop comes back here; no crane is added.
            BuildingSite.Place.At(Daytime.Night).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(130, 60), order: 10, color: Colors.Yellow);
            stage.Guide = Guide(stage.Node, new(-600, -480));
            stage.farewellSoundKey = C0662_SoundKey.C0662OutroVezezYahoo;
        });
    }

    private static ProgrammingPickableObject Tapped(Node stage, string animal, Vector2 at, float size, string sound)
    {
        // Order 40 is before the machines but behind the crane's light at 50, which therefore
        // falls on the animals too.
        var figure = stage.Figure(Animals.Get(animal), at, size, order: 40);
        figure.Wear(Things.HardHat());
        figure.Node.Area(new(230, 230), new(0, 110));
        return figure.Node.Add<ProgrammingPickableObject>(own => (own.figure, own.reaction, own.onPickSoundKey) = (figure, "correct", sound));
    }

    private static ProgrammingGuide Guide(Node stage, Vector2 at)
    {
        var figure = stage.Figure(Cast.Vezez, at, 1.25f, order: 600);
        figure.Wear(Things.HardHat(Colors.Red));
        return figure.Node.Add<ProgrammingGuide>(guide => guide.figure = figure);
    }
}

/*
 * Builds the intro and then one C1161_Stage for each entry of Dances. Lay sets up two places side
 * by side in one stage: the dressing room with the posters, and one backdrop's width to the right
 * the hall with the dancer, to which the stage moves the camera. The place of a dance in the list
 * decides which blocks and helps the child gets.
 */
using static Tovana.Contents.Coding.C1161.C1161_CommandType;

namespace Tovana.Contents.Coding.C1161;

/// <summary>An audition: in the dressing room hang the shadows of a dance, and on the stage it is danced as the child has written it.</summary>
public sealed class C1161Scene : CodingScene
{
    private const float Floor = -160, BetweenPosters = 214, PosterHeight = 256, PosterAt = 134;

    private static (string Task, string Clear, ScriptStep[] Steps)[] Dances =>
    [
        (C1161_SoundKey.kr_c1161_dancer_01_2, C1161_SoundKey.kr_c1161_dancer_03_2, [Swing, Swing, Swing]),
        (C1161_SoundKey.kr_c1161_dancer_02_3, C1161_SoundKey.kr_c1161_dancer_04_2, [ScriptStep.Repeat(3, Hop)]),
        (C1161_SoundKey.OneThenTwo, C1161_SoundKey.kr_c1161_dancer_05_2, [Dash, ScriptStep.Repeat(2, Swing)]),
        (C1161_SoundKey.InTurns, C1161_SoundKey.kr_c1161_dancer_06_2, [ScriptStep.Repeat(2, Hop, Swing)]),
        (C1161_SoundKey.Finale, C1161_SoundKey.kr_c1161_dancer_07_2, [ScriptStep.Repeat(2, Swing, Dash, Hop)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2A1F4E));
        scene.Stage<C1161_IntroController>(static stage =>
        {
            Hall(stage.Node, -330);
            stage.vovev = stage.Node.Figure(Cast.Vovev, new(-1100, -400), 1.2f, order: 30);
            stage.sofa = Sofa(stage.Node, new(330, -330), 420);
        });
        foreach (var (i, dance) in Dances.Index())
            scene.Stage<C1161_Stage>(stage => Lay(stage, dance.Steps, dance.Task, dance.Clear, i));
    }

    private static void Lay(C1161_Stage stage, ScriptStep[] steps, string task, string clear, int number)
    {
        Backdrops.DressingRoom.AddTo(stage.Node);
        // Frames are written out, so Repeat(2, Hop, Swing) gives Hop, Swing, Hop, Swing and four
        // posters. The stage compares the dance with this flat list move by move, while its answer
        // keeps the steps with their frames, which Fail looks into.
        stage.answerCommands = [.. steps.WriteOut().Cast<C1161_CommandType>()];
        stage.posters = [.. Arrange.Row(stage.answerCommands.Count, BetweenPosters).Zip(stage.answerCommands, (at, move) =>
            stage.Node.Picture(DancePictures.Poster(move), at + new Vector2(0, PosterAt), PosterHeight, order: 10).Node)];
        // A second figure of the same dancer, since the one who performs belongs to the hall and
        // is out of view here.
        stage.waiting = stage.Node.Figure(DancePictures.Dancer, new(0, -200), 0.55f, order: 20);

        // With the camera at X 0 one sees the dressing room; the stage travels to the dancer's X,
        // which is the middle of this node.
        var hall = new Node("hall", stage.Node) { LocalPosition = new(Backdrop.Width, 0, 0) };
        // While the view travels, its curtain passes behind the blocks.
        hall.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 1));
        Hall(hall, Floor);
        stage.dancer = hall.Figure(DancePictures.Dancer, new(0, Floor), order: 30);
        stage.vovev = hall.Figure(Cast.Vovev, new(-500, -190), 0.8f, order: 40);
        Sofa(hall, new(-500, -200), 280);
        Audience.Add(hall, [new(480, -190), new(600, -190), new(720, -190)], 230, order: 40);
        stage.light = ShowLight.Add(hall, order: 20);

        // The first dance is three single swings, and offers no repeat frame; from the second on
        // it is there.
        stage.AddCoding([.. new[] { Swing, Hop, Dash }.Select(DancePictures.Block), .. number == 0 ? Array.Empty<BlockKind>() : [BlockKind.Repeat()]]);
        (stage.answer, stage.praisesFrame) = (steps, number == 1);
        stage.AddHint();
        (stage.task, stage.clear) = (task, clear);
        stage.showsHand = stage.showsAll = number < 2;
        stage.hidesHintButton = number == 0;
    }

    private static void Hall(Node place, float floor)
    {
        Backdrops.Stage.AddTo(place);
        place.Picture(Things.Podium(), new(0, floor - 60), order: 2);
    }

    /// <summary>
    /// The picture is placed by its middle, so half the height is added to the feet: -330 with a
    /// height of 420 gives -120. Its order of 25 keeps it behind Vovev, who has 30 or 40.
    /// </summary>
    private static Node Sofa(Node place, Vector2 feet, float height) => place.Picture(Pictures.Get("couch and lamp"), feet + new Vector2(0, height / 2), height, order: 25).Node;
}

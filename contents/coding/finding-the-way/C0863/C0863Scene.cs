namespace Tovana.Contents.Coding.C0863;

/// <summary>A contest for dogs: the child lays the way to the next thing on the course, and then one sees what the dog does there.</summary>
public sealed class C0863Scene : PathScene
{
    private const string Dog = "spotted dog";

    private static readonly Round[] s_rounds =
    [
        new(Grounds.Lawn, new("→↓→"), Trick.Hurdles, C0863_SoundKey.NarLectureIntroduce1St, C0863_SoundKey.C0863AnnouncerStage1Clear),
        new(Grounds.Lawn, new("→→→↑"), Trick.Tunnel, C0863_SoundKey.Tunnel, C0863_SoundKey.C0863AnnouncerStage2Clear),
        new(Grounds.Sand, new("↓→→→→", Sides.Left | Sides.Up), Trick.Poles, C0863_SoundKey.Poles, C0863_SoundKey.C0863AnnouncerStage3Clear),
        new(Grounds.Meadow, new("→→↑→→↓", Sides.Up | Sides.Down), Trick.Hoop, C0863_SoundKey.Hoop, C0863_SoundKey.C0863AnnouncerStage4Clear),
        new(Grounds.Lawn, new("→→→↑↑→", Sides.Left | Sides.Down, Sides.Up | Sides.Right), Trick.Bridge, C0863_SoundKey.Bridge, C0863_SoundKey.C0863AnnouncerStage5Clear),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3A0));
        scene.Stage<C0863LectureIntro>(static stage =>
        {
            stage.scene1St = Arena(stage.Node);
            stage.runner = stage.scene1St.Figure(Animals.Get(Dog), new(-1150, C0863StageOutroCutScene.Ground), order: 15, height: 200);
            stage.scene2Nd = Arena(stage.Node);
            stage.dog = stage.scene2Nd.Figure(Animals.Get(Dog), new(0, C0863StageOutroCutScene.Ground), order: 15, height: 430);
        });
        foreach (var round in s_rounds)
            scene.Stage<C0863PlayStage>(stage =>
            {
                round.Ground.AddTo(stage.Node);
                AddCourse(stage.Node);
                stage.Road(round.Way, round.Ground == Grounds.Sand ? Paving.Grass : Paving.Soil);
                stage.Pawn<C0863PawnController>(Animals.Get(Dog), 130);
                stage.Goal(SportPictures.Sign(round.Trick.Thing), 124);
                stage.goal.stays = true;
                (stage.task, stage.clear) = (round.Task, round.Clear);
                stage.cutScene = C0863StageOutroCutScene.Add(Arena(stage.Node), round.Trick, Animals.Get(Dog));
            });
        scene.Stage<C0863LectureOutro>(static stage =>
        {
            var arena = Arena(stage.Node);
            foreach (var (place, name, x) in new[] { (1, Dog, 0f), (2, "fluffy dog", -290f), (3, "bearded dog", 290f) })
            {
                var rostrum = SportPictures.Rostrum(place);
                arena.Picture(rostrum, new(x, C0863StageOutroCutScene.Ground - 40 + (rostrum.Size.Y / 2)), order: 10);
                stage.dogs.Add(arena.Figure(Animals.Get(name), new(x, C0863StageOutroCutScene.Ground - 62 + rostrum.Size.Y), order: 15, height: 230));
            }
            stage.guide = arena.Figure(Cast.Dodu, new(-600, C0863StageOutroCutScene.Ground - 60), 1.1f, order: 20);
            stage.guide.Hold(Pictures.Get("trophy"), 130);
        });
    }

    /// <summary>The ground with all who watch, and the loudspeaker from which the announcer is heard.</summary>
    private static Node Arena(Node stage)
    {
        var arena = new Node("arena", stage);
        Backdrops.SportsGround.AddTo(arena);
        arena.Picture(SportPictures.Loudspeaker, new(610, -90), order: 2).Node.Name = "loudspeaker";
        return arena;
    }

    /// <summary>What else stands on the lawn, seen from up there.</summary>
    private static void AddCourse(Node stage)
    {
        foreach (var (picture, x, y) in new[] { (DogSports.Hurdle, -610f, 300f), (DogSports.Hurdle, -640f, 60f), (SportPictures.Flag, -600f, -190f), (SportPictures.Flag, 640f, 190f), (DogSports.Hurdle, 620f, -60f), (SportPictures.Flag, 850f, -300f), (SportPictures.Flag, -860f, 200f), (DogSports.Hurdle, 860f, 220f), (DogSports.Hurdle, -860f, -260f) })
            stage.Picture(picture, new(x, y), 120);
    }

    private sealed record Round(Backdrop Ground, Way Way, Trick Trick, string Task, string Clear);
}

using Command = Tovana.Contents.Coding.C1163.C1163_CommandType;

namespace Tovana.Contents.Coding.C1163;

/// <summary>A dance show in a theatre: three friends dance what the child has written, in the light that it likes.</summary>
public sealed class C1163Scene : CodingScene
{
    /// <summary>So near to each other, and so small, all are still seen when the camera comes near, also in the middle of a hop.</summary>
    private const float Floor = -165, Apart = 290, Size = 0.87f;

    private static readonly (Command Command, string Move, float Moment, string Sign, Color Color)[] s_moves =
    [
        (Command.Swing, "dance", 0.5f, "musical notes", Colors.Pink),
        (Command.Hop, "jump", 0.45f, "up arrow", Colors.Blue),
        (Command.Dash, "run", 0.2f, "running shoe", Colors.Green),
        (Command.Flutter, "fly", 0.3f, "butterfly", Colors.Yellow),
        (Command.Wave, "greeting", 0.35f, "waving hand", Colors.Purple),
        (Command.Startle, "surprise", 0.4f, "red exclamation mark", Colors.Red),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<PlavoCodingPrograming_Entry, PlavoCodingPrograming_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2A1F4E));
        scene.Share.AddPhotoLight();
        scene.Stage<C1163_IntroStage>(static stage =>
        {
            Backdrops.Stage.AddTo(stage.Node);
            stage.vovev = stage.Node.Figure(Cast.Vovev, new(0, -400), 1.4f, order: 10);
            stage.lightMotion = Lights(stage.Node, -400);
        });
        scene.Stage<C1163_CodingStage>(static stage =>
        {
            Backdrops.Stage.AddTo(stage.Node);
            stage.Node.Picture(Things.Podium(), new(0, Floor - 60), order: 2);
            stage.dancers = [.. new[] { Cast.Bimo, Cast.Vezez, Cast.Dozo }.Select((friend, i) => Dancer(stage.Node, friend, new((i - 1) * Apart, Floor + (i == 1 ? -20 : 0))))];
            stage.lightMotion = Lights(stage.Node, Floor);
            stage.centerLightToggle = ShowButtons.Add(stage.Node, DancePictures.Lamps(1), -1, 110);
            stage.sideLightToggle = ShowButtons.Add(stage.Node, DancePictures.Lamps(2), -1, -30);
            var (fog, popper, rocket) = (
                ShowButtons.Add(stage.Node, ShowButtons.Knob(Pictures.Get("cloud")), 1, 180),
                ShowButtons.Add(stage.Node, ShowButtons.Knob(Pictures.Get("party-popper")), 1, 40),
                ShowButtons.Add(stage.Node, ShowButtons.Knob(Pictures.Star), 1, -100));
            stage.stageEffectDict = new Dictionary<CodingButton, C1163_StageEffect>
            {
                [fog] = Effect<C1163_StageEffect>(stage.Node, DancePictures.Fog, C1163_SoundKey.Fog, new(0, Floor - 40)),
                [popper] = Burst(popper, Particles.Confetti, C1163_SoundKey.Confetti, new(0, 400)),
                [rocket] = Burst(rocket, Particles.Firework, C1163_SoundKey.Fireworks, new(0, 100)),
            };

            var mist = stage.stageEffectDict[fog].particles!;
            (mist.SortingLayer, mist.SortingOrder) = (SortingLayers.Object, 12);

            C1163_AutoOffStageEffect Burst(CodingButton button, ParticleSettings particles, string sound, Vector2 at)
            {
                var burst = Effect<C1163_AutoOffStageEffect>(stage.Node, particles, sound, at);
                burst.toggle = button;
                return burst;
            }
            stage.AddCoding([.. s_moves.Select(static move => new BlockKind(move.Command, BlockPictures.Pose(Cast.Bimo, move.Move, move.Moment, Pictures.Get(move.Sign)), move.Color)), BlockKind.Repeat()]);
            stage.codingController.RootBlock.nestsFrames = true;
            stage.answer = [Command.Swing, Command.Hop, ScriptStep.Repeat(2, Command.Flutter)];
        });
        scene.Stage<C1163_OutroStage>(static stage =>
        {
            Backdrops.Stage.At(Daytime.Evening).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(110, 60), order: 10);
            stage.vovev = stage.Node.Figure(Cast.Vovev, new(-590, -480), 1.2f, order: 20);
        });
    }

    private static C1163_Dancer Dancer(Node stage, SkeletonData friend, Vector2 at)
    {
        var figure = stage.Figure(friend, at, Size, order: 10);
        return figure.Node.Add<C1163_Dancer>(dancer => (dancer.figure, dancer.danceAnimationDict) = (figure, s_moves.ToDictionary(static move => move.Command, static move => move.Move)));
    }

    private static C1163_Light Lights(Node stage, float floor)
    {
        var light = ShowLight.Add<C1163_Light>(stage, new(0, floor), order: 5);
        light.sides = new Node("sides", light.Node);
        foreach (var (x, color) in new[] { (-Apart, 0xFF9FD0u), (Apart, 0x9FD8FFu) })
            light.sides.Picture(Things.LightBeam(Color.Rgb(color)), new(x, floor + Things.BeamFoot), order: 6);
        return light;
    }

    private static T Effect<T>(Node stage, ParticleSettings particles, string sound, Vector2 at) where T : C1163_StageEffect, new()
    {
        var effect = stage.Effect(particles, at: at);
        return new Node("show", stage).Add<T>(own => (own.particles, own.onSoundKey) = (effect, sound));
    }
}

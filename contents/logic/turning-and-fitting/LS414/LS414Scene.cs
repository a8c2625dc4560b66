using Tovana.Contents.Logic.LS414.Scripts;

namespace Tovana.Contents.Logic.LS414;

/// <summary>A sheep on its meadow in spring, a pig in the rain, and a goat in a snowstorm.</summary>
[SoundsOf(typeof(DotsStage))]
public sealed class LS414Scene : Lecture
{
    private const float Ground = -410, FenceGround = -190, AnimalHeight = 270;
    private const int WolfOrder = 8, HomeOrder = 12, AnimalOrder = 20, WeatherOrder = 40;

    private static readonly ParticleSettings s_storm = Particles.Rain with
    {
        Looks = Particles.Snow.Looks,
        Colors = [Color.White],
        Rate = 120,
        Area = new(0, 1500),
        Direction = -12,
        Spread = 8,
        Life = (2.2f, 2.6f),
        RunsAhead = 2,
        Size = (26, 62),
        Speed = (950, 1250),
    };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9D88A));
        scene.Stage<LS414_Stage>(static stage =>
        {
            Backdrops.Meadow.In(Season.Spring).AddTo(stage.Node);
            stage.wolf = stage.Node.Figure(Animals.Get("wolf"), new(40, FenceGround + 20), 0.85f, WolfOrder);
            Stand(stage, Shelters.BrokenFence, FenceGround, HomeOrder);
            stage.clearImage = Stand(stage, Shelters.FencePiece, FenceGround, HomeOrder + 1);
            Need(stage, "sheep", -290, LS414_SoundKey.sheep_default);
            stage.dots = stage.Node.AddDots([new(-Shelters.FenceHole, FenceGround + 130), new(Shelters.FenceHole, FenceGround + 130)]);
            (stage.look, stage.task, stage.told) = (LS414_SoundKey.look_0, LS414_SoundKey.narr_0, LS414_SoundKey.told_0);
        });
        scene.Stage<LS414_Stage>(static stage =>
        {
            Backdrops.FarmYard.AddTo(stage.Node);
            Stand(stage, Shelters.Posts, Ground, HomeOrder);
            const float Eaves = Ground + Shelters.Eaves;
            stage.clearImage = stage.Node.Picture(Shelters.Roof, new(0, Eaves + 10), order: HomeOrder + 1).Node;
            Need(stage, "pig", 0, LS414_SoundKey.pig_default);
            stage.dots = stage.Node.AddDots([new(-Shelters.Wall, Eaves), new(0, Eaves + Shelters.RoofRise), new(Shelters.Wall, Eaves)]);
            Blow(stage, Particles.Rain, new(0, 560), LS414_SoundKey.Rain);
            (stage.look, stage.task, stage.reply, stage.told) = (LS414_SoundKey.look_1, LS414_SoundKey.narr_1, LS414_SoundKey.reply_1, LS414_SoundKey.told_1);
        });
        scene.Stage<LS414_Stage>(static stage =>
        {
            Backdrops.Mountainside.In(Season.Winter).AddTo(stage.Node);
            stage.clearImage = Stand(stage, Shelters.Hut, Ground - 20, HomeOrder);
            Need(stage, "goat", 0, LS414_SoundKey.goat_default);
            const float Floor = Ground + 10, Top = Ground + Shelters.Eaves;
            stage.dots = stage.Node.AddDots([new(-Shelters.Wall, Floor), new(-Shelters.Wall, Top), new(Shelters.Wall, Top), new(Shelters.Wall, Floor)]);
            Blow(stage, s_storm, new(-1250, 200), LS414_SoundKey.Wind);
            (stage.look, stage.task, stage.reply, stage.told) = (LS414_SoundKey.look_2, LS414_SoundKey.narr_2, LS414_SoundKey.reply_2, LS414_SoundKey.told_2);
        });
    }

    private static Node Stand(LS414_Stage stage, Picture thing, float ground, int order) =>
        stage.Node.Picture(thing, new(0, ground + (thing.Size.Y / 2)), order: order).Node;

    private static void Need(LS414_Stage stage, string animal, float x, string call)
    {
        var data = Animals.Get(animal);
        (stage.animal, stage.call) = (stage.Node.Figure(data, new(x, Ground), height: AnimalHeight, order: AnimalOrder), call);
    }

    private static void Blow(LS414_Stage stage, ParticleSettings weather, Vector2 from, string sound)
    {
        stage.Node.AddDarkClouds();
        var system = stage.Node.Effect(weather, "weather", from);
        (system.PlaysAtOnce, system.SortingLayer, system.SortingOrder) = (true, SortingLayers.Object, WeatherOrder);
        (stage.weather, stage.weatherSound) = (system, sound);
    }
}

namespace Tovana.Contents.Logic.LD406;

/// <summary>Five places with two bushes each, and somebody behind them.</summary>
public sealed class LD406Scene : Lecture
{
    private const float Ground = -245, BushAt = 180, AnimalHeight = 300, CardWidth = 290, CardHeight = 236, Apart = 320;

    /// <summary>The first animal hides there, and there is a reason against each of the others. It stands so far beside the gap that the part by which one knows it shows.</summary>
    private static readonly (Backdrop Where, uint Leaves, SkeletonData Friend, string[] Animals, float Beside, string Call, float CallAfter, string Hi, string Look, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.Meadow, 0x5DB356, Cast.Zerodavi, ["zebra", "horse", "cow"], 0, LD406_SoundKey.animal_0, 1.7f,
            LD406_SoundKey.hi_0, LD406_SoundKey.look_0, [LD406_SoundKey.horse_0, LD406_SoundKey.cow_0], LD406_SoundKey.smile_0),
        (Backdrops.FarmYard, 0x6FBF4A, Cast.Vovev, ["pig", "sheep", "dog"], 90, LD406_SoundKey.animal_1, 2.5f,
            LD406_SoundKey.hi_1, LD406_SoundKey.look_1, [LD406_SoundKey.sheep_1, LD406_SoundKey.dog_1], LD406_SoundKey.smile_1),
        (Backdrops.Park.In(Season.Autumn), 0xD9923C, Cast.Bimo, ["sheep", "rabbit", "mouse"], 0, LD406_SoundKey.animal_2, 1.5f,
            LD406_SoundKey.hi_2, LD406_SoundKey.look_2, [LD406_SoundKey.rabbit_2, LD406_SoundKey.mouse_2], LD406_SoundKey.smile_2),
        (Backdrops.Garden.At(Daytime.Evening), 0x6FA653, Guests.Get("girl"), ["elephant", "bear", "cow", "tiger"], -90, LD406_SoundKey.animal_3, 2.1f,
            LD406_SoundKey.hi_3, LD406_SoundKey.look_3, [LD406_SoundKey.bear_3, LD406_SoundKey.cow_3, LD406_SoundKey.tiger_3], LD406_SoundKey.smile_3),
        (Backdrops.Orchard.At(Daytime.Night), 0x3E7A62, Cast.Dodu, ["tiger", "zebra", "lion", "bear"], 0, LD406_SoundKey.animal_4, 2.2f,
            LD406_SoundKey.hi_4, LD406_SoundKey.look_4, [LD406_SoundKey.zebra_4, LD406_SoundKey.lion_4, LD406_SoundKey.bear_4], LD406_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE0A0));
        foreach (var round in s_rounds)
            scene.Stage<LD406_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.hero = stage.Node.Figure(round.Friend, new(-610, Ground), order: 30);
                var hidden = Animals.Get(round.Animals[0]);
                stage.animal = stage.Node.Figure(hidden, new(round.Beside, Ground + 10), height: AnimalHeight, order: 20);
                var bush = TallBush.Draw(Color.Rgb(round.Leaves));
                stage.leftBush = stage.Node.Picture(bush, new(-BushAt, Ground + (bush.Size.Y / 2) - 20), order: 25).Node;
                stage.rightBush = stage.Node.Picture(bush, new(BushAt, Ground + (bush.Size.Y / 2) - 20), order: 26).Node;
                stage.gap = 130;
                stage.LayOut([.. round.Animals.Select(static animal => Animals.Get(animal).ToPicture().OnCard(Colors.Green, CardWidth, CardHeight))], round.WhyNot, Apart);
                (stage.hi, stage.look, stage.smile) = (round.Hi, round.Look, round.Smile);
                (stage.call, stage.callAfter) = (round.Call, round.CallAfter);
            });
    }
}

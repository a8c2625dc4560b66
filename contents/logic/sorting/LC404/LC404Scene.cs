namespace Tovana.Contents.Logic.LC404;

/// <summary>Five friends with their washing, and a washing machine that is choosy.</summary>
public sealed class LC404Scene : Lecture
{
    private const float Floor = -290, ClothesHeight = 200, SmallHeight = 125, LargeHeight = 240, ClothesAt = -420, Apart = 235;

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Room, Cast.Vezez, Colors.Orange, LC404_SoundKey.hi_0, LC404_SoundKey.intro0, LC404_SoundKey.wrong_0, LC404_SoundKey.smile_0,
            [Get("socks"), Get("socks", Colors.Red)], [Get("gloves"), Get("t-shirt")]),
        new(Backdrops.Bedroom, Cast.Zerodavi, Colors.Green, LC404_SoundKey.hi_1, LC404_SoundKey.intro1, LC404_SoundKey.wrong_1, LC404_SoundKey.smile_1,
            [Get("coat", Colors.Blue), Get("shorts", Colors.Blue)], [Get("coat", Colors.Red), Get("t-shirt", Colors.Yellow)]),
        new(Backdrops.ToyRoom, Guests.Get("father"), Colors.Pink, LC404_SoundKey.hi_2, LC404_SoundKey.intro2, LC404_SoundKey.wrong_2, LC404_SoundKey.smile_2,
            [BabyClothes.Romper, BabyClothes.Bib, BabyClothes.Cap], [Get("jeans")], SmallHeight, LargeHeight),
        new(Backdrops.Kitchen.In(Season.Winter), Guests.Get("boy"), Colors.Blue, LC404_SoundKey.hi_3, LC404_SoundKey.intro3, LC404_SoundKey.wrong_3, LC404_SoundKey.smile_3,
            [Get("scarf"), Get("coat")], [Get("shorts"), Get("one piece swimsuit")]),
        new(Backdrops.Garden, Cast.Dodu, Colors.Purple, LC404_SoundKey.hi_4, LC404_SoundKey.intro4, LC404_SoundKey.wrong_4, LC404_SoundKey.smile_4,
            [Get("t-shirt", Colors.Yellow), Get("dress")], [Get("t-shirt", Colors.Yellow), Get("dress")], IsMuddy: true),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFE9FF));
        foreach (var round in s_rounds)
            scene.Stage<LC404_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.hero = stage.Node.Figure(round.Friend, new(-430, Floor), size: 1.2f, order: 10);
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
                var spots = Arrange.Row(round.Things.Length + round.Others.Length, Apart);
                Node[] things = [.. round.Things.Zip(spots, (picture, at) => Lay(stage.Node, picture, at.X, round.Size))];
                if (round.IsMuddy)
                    Array.ForEach(things, static thing => thing.AddMud(ClothesHeight, order: 41));
                var machine = LC404_WashingMachine.Add(stage.Node, round.Color, new(150, Floor), order: 20);
                stage.AddPlace(machine, round.Wrong, things);
                stage.choices.AddRange(round.Others.Zip(spots[things.Length..], (picture, at) => Lay(stage.Node, picture, at.X, round.OthersSize)));
                stage.useShuffle = true;
            });
    }

    private static Node Lay(Node stage, Picture picture, float x, float height) => stage.Picture(picture, new(x, ClothesAt), height, order: 40).Node;

    private static Picture Get(string name, Color? color = null) => color is { } paint ? Pictures.Get(name).Tint(paint) : Pictures.Get(name);

    /// <param name="Color">That of the machine.</param>
    /// <param name="Things">What it washes.</param>
    /// <param name="Size">How large these things are.</param>
    /// <param name="OthersSize">How large the others are.</param>
    private sealed record Round(
        Backdrop Where, SkeletonData Friend, Color Color, string Hi, string Question, string Wrong, string Smile, Picture[] Things, Picture[] Others, float Size = ClothesHeight, float OthersSize = ClothesHeight, bool IsMuddy = false);
}

namespace Tovana.Contents.Math.MN444;

/// <summary>Three hungry friends, and three pieces of what they like.</summary>
public sealed class MN444Scene : Lecture
{
    private static readonly (string Friend, string Fruit, Backdrop Where, string Task, string Here)[] s_meals =
    [
        ("monkey", "banana", Backdrops.DinosaurLand, MN444_SoundKey.kr_m_na_155_01_02, MN444_SoundKey.kr_mn444_ch_03_b),
        ("rabbit", "carrot", Backdrops.Garden.In(Season.Spring), MN444_SoundKey.kr_m_na_155_01_03, MN444_SoundKey.RabbitIsHere),
        ("bear", "strawberry", Backdrops.Kitchen, MN444_SoundKey.kr_m_na_155_01_04, MN444_SoundKey.BearIsHere),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFDE8A));
        foreach (var meal in s_meals)
            scene.Stage<MN444_Stage>(stage =>
            {
                meal.Where.AddTo(stage.Node);
                (stage.task, stage.here) = (meal.Task, meal.Here);
                var friend = Guests.Get(meal.Friend);
                stage.character = stage.Node.Figure(friend, new(330, -420), height: 640, order: 10);
                var mouth = new Node("mouth", stage.Node) { LocalPosition = new(330, -20, 0) };
                mouth.Area(new(440, 520));
                stage.characterArea = mouth.Add<DropPlace>(static place => place.Room = 3);
                var plate = Things.Plate(620);
                stage.dish = stage.Node.Picture(plate, new(-330, -370), order: 20).Node;
                stage.fruits = [.. Arrange.Row(3, 185).Select((at, i) => Fruit(stage.Node, meal.Fruit, at + new Vector2(-330, -310), i))];
                var card = Things.Card("", Color.White, 230, 240);
                stage.Node.Picture(card, new(-330, 150), order: 8).OnPosts();
                stage.topNumber = stage.Node.Picture(card, new(-330, 150), order: 60).Node.Words("3", new(0, 5), 190, Color.Rgb(0xE8503A), order: 61);
            });
    }

    private static LoosePiece Fruit(Node stage, string name, Vector2 at, int i)
    {
        var fruit = stage.Picture(Pictures.Get(name), at, 170, order: 30 + i).Node;
        fruit.Name = $"{name} {i + 1}";
        return fruit.Add<LoosePiece>();
    }
}

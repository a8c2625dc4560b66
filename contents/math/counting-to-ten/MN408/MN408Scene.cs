using Tovana.Contents.Math.MN408.Scripts;

namespace Tovana.Contents.Math.MN408;

/// <summary>Seven hungry friends behind a table, and what each of them likes.</summary>
public sealed class MN408Scene : Lecture
{
    private const float TableTop = -250, FoodY = -330, FoodSize = 170, FoodApart = 260, FriendSize = 1.5f, Floor = -390;

    private static readonly (SkeletonData Figure, string Food, ECharacterAnimation Eats, int Count, uint Color, Backdrop Place, (string Narration, string Success, string Fail, string Eat) Voice)[] s_rounds =
    [
        (Cast.Bimo, "red apple", ECharacterAnimation.eat_apple, 1, 0xE8503A, Backdrops.Kitchen, (MN408_SoundKey.Narration, MN408_SoundKey.BimoClear, MN408_SoundKey.BimoFail, MN408_SoundKey.BimoEat)),
        (Cast.Vezo, "carrot", ECharacterAnimation.eat_carrot, 2, 0xF08A3C, Backdrops.Garden, (MN408_SoundKey.NarrationVezo, MN408_SoundKey.VezoClear, MN408_SoundKey.VezoFail, MN408_SoundKey.VezoEat)),
        (Cast.Komi, "pear", ECharacterAnimation.eat_peach, 2, 0x7FB83A, Backdrops.Room, (MN408_SoundKey.NarrationKomi, MN408_SoundKey.KomiClear, MN408_SoundKey.KomiFail, MN408_SoundKey.KomiEat)),
        (Cast.Ziri, "tangerine", ECharacterAnimation.eat_orange, 3, 0xFF9A2E, Backdrops.Park, (MN408_SoundKey.NarrationZiri, MN408_SoundKey.ZiriClear, MN408_SoundKey.ZiriFail, MN408_SoundKey.ZiriEat)),
        (Cast.Vezez, "strawberry", ECharacterAnimation.eat_strawberry, 3, 0xE8405A, Backdrops.Orchard, (MN408_SoundKey.NarrationVezez, MN408_SoundKey.VezezClear, MN408_SoundKey.VezezFail, MN408_SoundKey.VezezEat)),
        (Cast.Dozo, "banana", ECharacterAnimation.eat_banana, 4, 0xE0A800, Backdrops.DinosaurLand, (MN408_SoundKey.NarrationDozo, MN408_SoundKey.DozoClear, MN408_SoundKey.DozoFail, MN408_SoundKey.DozoEat)),
        (Cast.Zerodavi, "watermelon", ECharacterAnimation.eat_watermelon, 5, 0x3CA86B, Backdrops.Classroom, (MN408_SoundKey.NarrationZeroDavi, MN408_SoundKey.ZeroDaviClear, MN408_SoundKey.ZeroDaviFail, MN408_SoundKey.ZeroDaviEat)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN408_ShareData, StageBase>(Code);
        foreach (var round in s_rounds)
            scene.Stage<MN408_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.Node.Picture(Table.Picture, new(0, TableTop - (Table.Height / 2)), Table.Height, order: 20);
                (stage.voice, stage.numberColor) = (round.Voice, Color.Rgb(round.Color));
                stage.character = Friend(stage.Node, round.Figure);
                stage.bubble = Bubble(stage.Node);
                for (var i = 0; i < round.Count; i++)
                    stage.fruitList.Add(Food(stage.Node, round.Food, round.Eats, (i - ((round.Count - 1) / 2f)) * FoodApart));
            });
    }

    private static MN408Character Friend(Node stage, SkeletonData figure)
    {
        var friend = new Node("friend", stage).Add<MN408Character>();
        friend.spineController = friend.Node.Figure(figure, new(0, FloorOf(figure)), FriendSize, order: 10).Node.Add<MN408SpineAnimation>();
        // Only what one sees above the table: food that is moved there isn't brought yet.
        var face = new Node("face", friend.Node);
        face.Area(new(460, 520), new(0, 40));
        // What is eaten is gone; there is always room for more.
        face.Add<DropPlace>(static mouth => (mouth.Room, mouth.Spot) = (int.MaxValue, null));
        return friend;
    }

    /// <summary>Small friends stand on a stool, so that all can reach the table.</summary>
    private static float FloorOf(SkeletonData figure) => Floor + (MathF.Max(0, Cast.Vezez.Bounds.Height - figure.Bounds.Height) * FriendSize * 0.8f);

    private static MN408Bubble Bubble(Node stage)
    {
        var bubble = new Node("bubble", stage) { LocalPosition = new(330, 300, 0) }.Add<MN408Bubble>();
        var speech = Things.SpeechBubble(340, 260);
        bubble.Node.Picture(speech, Vector2.Zero, order: 30);
        for (var number = 1; number <= 5; number++)
            bubble.numberList.Add(bubble.Node.Picture(Table.Number(number), new(0, 4), 220, order: 31));
        return bubble;
    }

    private static MN408Object Food(Node stage, string name, ECharacterAnimation eats, float x)
    {
        var food = new Node(name, stage) { LocalPosition = new(x, FoodY, 0) };
        food.Add<BoxCollider>(static box => (box.Size, box.IsTrigger) = (new(FoodSize * 1.25f), true));
        var root = new Node("root", food);
        var whole = root.Picture(Pictures.Get(name), Vector2.Zero, FoodSize, order: 42);
        var eaten = root.Picture(Leftovers.Of(name), Vector2.Zero, FoodSize, order: 41);
        return food.Add<MN408Object>(part =>
        {
            (part.root, part.iconRoot, part.clearIcon, part.animationType) = (root, whole.Node, eaten.Node, eats);
            part.shadow = food.Picture(Table.Shadow, new(0, -FoodSize / 2), 40, order: 40).Node;
        });
    }
}

namespace Tovana.Contents.Logic.LC402;

/// <summary>Five carts on their way: one for fruit, one for clothes, for toys, for cakes and for vegetables.</summary>
public class LC402Scene : Lecture
{
    private const float Ground = -400, TableAt = 396, TableSize = 1.2f, Tabletop = 206, ThingHeight = 185, ThingsApart = 195;

    protected virtual IReadOnlyList<CartRound> Rounds =>
    [
        new(Backdrops.Orchard, Guests.Get("father"), Colors.Red, LC402_SoundKey.hi_0, ["red apple", "banana", "pear"], LC402_SoundKey.told_0, LC402_SoundKey.question_0,
            "strawberry", LC402_SoundKey.smile_0, ("socks", LC402_SoundKey.socks), ("soccer ball", LC402_SoundKey.ball)),
        new(Backdrops.DressingRoom, Guests.Get("mother"), Colors.Blue, LC402_SoundKey.hi_1, ["t-shirt", "jeans", "dress"], LC402_SoundKey.told_1, LC402_SoundKey.question_1,
            "coat", LC402_SoundKey.smile_1, ("banana", LC402_SoundKey.banana), ("teapot", LC402_SoundKey.teapot)),
        new(Backdrops.ToyRoom, Guests.Get("uncle"), Colors.Yellow, LC402_SoundKey.hi_2, ["teddy bear", "kite", "yo-yo"], LC402_SoundKey.told_2, LC402_SoundKey.question_2,
            "doll", LC402_SoundKey.smile_2, ("toothbrush", LC402_SoundKey.toothbrush), ("broom", LC402_SoundKey.broom)),
        new(Backdrops.Shop, Guests.Get("grandmother"), Colors.Pink, LC402_SoundKey.hi_3, ["cupcake", "doughnut", "shortcake"], LC402_SoundKey.told_3, LC402_SoundKey.question_3,
            "unlit birthday cake", LC402_SoundKey.smile_3, ("cheese", LC402_SoundKey.cheese), ("tomato", LC402_SoundKey.tomato)),
        new(Backdrops.Castle.At(Daytime.Evening), Guests.Get("witch"), Colors.Purple, LC402_SoundKey.hi_4, ["carrot", "bell pepper", "onion"], LC402_SoundKey.told_4, LC402_SoundKey.question_4,
            "broccoli", LC402_SoundKey.smile_4, ("cherries", LC402_SoundKey.cherries), ("lollipop", LC402_SoundKey.lollipop)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE0B5));
        foreach (var round in Rounds)
            scene.Stage<CartStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                round.Weather?.Invoke(stage.Node);
                var table = Things.Table(round.Cart.Lighter(0.6f));
                stage.Node.Picture(table, new(TableAt, Ground + (table.Size.Y * TableSize / 2)), table.Size.Y * TableSize, order: 10);
                stage.cart = PushedCart.Add(stage.Node, round.Pusher, round.Cart, new(-180, Ground - 20), order: 20);
                round.Dress?.Invoke(stage.cart.Pusher);
                (stage.hi, stage.told, stage.question, stage.smile) = (round.Hi, round.Told, round.Question, round.Smile);
                stage.goods = OnTable(stage.Node, [.. round.Goods.Select(Pictures.Get)], Arrange.Row(round.Goods.Length, ThingsApart));
                stage.choices = [.. OnTable(stage.Node, [Pictures.Get(round.Answer), .. round.Others.Select(static other => Pictures.Get(other.Name))], Game.Current.Random.Shuffle(Arrange.Row(round.Others.Length + 1, ThingsApart)))];
                stage.answers = [stage.choices[0]];
                if (round.AlsoAt is { } seen)
                    new Node("the same in the place", stage.choices[0]) { Position = new(seen.Center, 0) }.Area(seen.Size);
                stage.reasons = stage.choices.Skip(1).Zip(round.Others).ToDictionary(static other => other.First, static other => other.Second.Reason);
            });
    }

    private static Node[] OnTable(Node stage, Picture[] things, Vector2[] spots) =>
        [.. things.Zip(spots, (thing, at) => stage.Picture(thing, thing.Standing(new(TableAt + at.X, Ground + Tabletop), ThingHeight), ThingHeight, order: 40).Node)];
}

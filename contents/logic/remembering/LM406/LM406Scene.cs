namespace Tovana.Contents.Logic.LM406;

/// <summary>Five boxes of chocolates. At first they differ in shape and topping, later only in one of them, and at last in either.</summary>
public sealed class LM406Scene : Lecture
{
    private const float FriendHeight = 560, ChocolateSize = 168;
    private const uint Dark = 0x5E3220, White = 0xF6E3BE;

    private static readonly Vector2 s_friend = new(-540, -470), s_bubble = new(-120, 190), s_box = new(190, -350);

    /// <summary>The first chocolate is the one that is shown.</summary>
    private static (Backdrop Where, SkeletonData Friend, Color Box, (Chocolate Chocolate, string Reply)[] Chocolates, string Greet, string Question, string Told)[] Rounds =>
    [
        (Backdrops.Cafe, Cast.Vovev, Colors.Purple,
            [(new(Form.Heart, Topping.Stripes), ""), (new(Form.Square, Topping.Nut, White), LM406_SoundKey.square_1), (new(Form.Circle, Topping.Cherry, Dark), LM406_SoundKey.circle_1)],
            LM406_SoundKey.stage_greet_1, LM406_SoundKey.ask_1, LM406_SoundKey.cha_success_1),
        (Backdrops.ToyRoom, Cast.Dozo, Colors.Blue,
            [(new(Form.Star, Topping.Nut), ""), (new(Form.Heart, Topping.Dots, Dark), LM406_SoundKey.heart_2), (new(Form.Square, Topping.Stripes), LM406_SoundKey.square_2)],
            LM406_SoundKey.stage_greet_2, LM406_SoundKey.ask_2, LM406_SoundKey.cha_success_2),
        (Backdrops.Shop, Guests.Get("mother"), Colors.Green,
            [(new(Form.Square, Topping.Dots), ""), (new(Form.Square, Topping.Nut), LM406_SoundKey.nut_3), (new(Form.Square, Topping.Stripes), LM406_SoundKey.stripes_3)],
            LM406_SoundKey.stage_greet_3, LM406_SoundKey.ask_3, LM406_SoundKey.cha_success_3),
        (Backdrops.Room.At(Daytime.Evening), Guests.Get("grandfather"), Colors.Red,
            [(new(Form.Circle, Topping.Cherry, Dark), ""), (new(Form.Heart, Topping.Cherry, Dark), LM406_SoundKey.heart_4), (new(Form.Star, Topping.Cherry, Dark), LM406_SoundKey.star_4)],
            LM406_SoundKey.stage_greet_4, LM406_SoundKey.ask_4, LM406_SoundKey.cha_success_4),
        (Backdrops.FairyLand, Cast.Bimo, Colors.Pink,
            [(new(Form.Star, Topping.Cherry), ""), (new(Form.Heart, Topping.Cherry), LM406_SoundKey.shape_5), (new(Form.Star, Topping.Dots), LM406_SoundKey.top_5), (new(Form.Heart, Topping.Dots), LM406_SoundKey.both_5)],
            LM406_SoundKey.stage_greet_5, LM406_SoundKey.ask_5, LM406_SoundKey.cha_success_5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC58B5E));
        foreach (var round in Rounds)
            scene.Stage<LM406_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.chaObj = stage.Node.Figure(round.Friend, s_friend, height: FriendHeight, order: 20);
                stage.bubblePanel = stage.Node.Picture(round.Chocolates[0].Chocolate.Draw().InBubble(-0.8f), s_bubble, 420, order: 40).Node;
                var box = ChocolateBox.Draw(round.Chocolates.Length, round.Box);
                stage.Node.Picture(box, s_box, order: 30);
                stage.OfferThings(Arrange.Row(round.Chocolates.Length, ChocolateBox.Cell).Select(static at => at + s_box - new Vector2(0, (ChocolateSize / 2) - 6)),
                    ChocolateSize, answer: 0, [.. round.Chocolates.Select(static choice => (choice.Chocolate.Draw(), choice.Reply))]);
                (stage.greet, stage.question, stage.told) = (round.Greet, round.Question, round.Told);
            });
        scene.CountsOpening();
    }
}

/*
 * Builds four stages, one for each round, in which a girl is given a coat, a scarf, a hat and a
 * bag in turn. Each stage holds her twice, as she looks before and after, and MM516_Stage switches
 * from one to the other once the right thing is hers. Since stage i needs looks i and i + 1, there
 * must be one more look than rounds. What she has on comes partly from the look and partly from
 * pictures that Girl and Build add to it.
 */
using Tovana.Contents.Math.MM516.Scripts;

namespace Tovana.Contents.Math.MM516;

/// <summary>A girl dresses for the winter, one thing after the other: the longest coat, the widest scarf, the tallest hat, the smallest bag.</summary>
public sealed class MM516Scene : Lecture
{
    private const float Floor = -400, GirlX = -430, GirlHeight = 500, RailX = 290, RailHeight = 640, ItemsApart = 245;
    /// <summary>
    /// The hat and the bag are drawn again on the girl in these same sizes, so what she gets
    /// matches what hung there.
    /// </summary>
    private const float LongCoat = 340, TallHat = 270, SmallBag = 90;

    private static readonly Color s_coat = Color.Rgb(0xE8503A), s_scarf = Color.Rgb(0xF7B84B), s_hat = Color.Rgb(0x4B6CB0), s_bag = Color.Rgb(0x7CC96B);

    /// <summary>
    /// Static fields are filled from top to bottom, and Dress reads the colours above. Placed
    /// before them, it would get empty colours.
    /// </summary>
    private static readonly Look[] s_looks = Dress(Guests.LookOf("girl"));

    /// <summary>The sizes, in any order; the right one has the colour in which the girl wears it.</summary>
    private static readonly Round[] s_rounds =
    [
        new(Clothes.Coat, [(190, Colors.Green), (LongCoat, s_coat), (260, Colors.Purple)], 1, MM516_SoundKey.kr_mm516_na2_04, MM516_SoundKey.LongCoat, MM516_SoundKey.LongerCoat),
        new(Clothes.Scarf, [(44, Colors.Pink), (20, Colors.Blue), (84, s_scarf)], 2, MM516_SoundKey.kr_mm516_na2_06, MM516_SoundKey.ThickScarf, MM516_SoundKey.ThickerScarf),
        new(Clothes.Hat, [(TallHat, s_hat), (90, Colors.Red), (170, Colors.Green)], 0, MM516_SoundKey.kr_mm516_na2_08, MM516_SoundKey.TallHat, MM516_SoundKey.TallerHat),
        new(Clothes.Bag, [(200, Colors.Purple), (SmallBag, s_bag), (145, Colors.Orange)], 1, MM516_SoundKey.kr_mm516_na2_10, MM516_SoundKey.SmallBag, MM516_SoundKey.SmallerBag),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        // The loop has a single i that the function below shares, so that function has to run
        // before the loop goes on.
        for (var i = 0; i < s_rounds.Length; i++)
            scene.Stage<MM516_Stage>(stage =>
            {
                var round = s_rounds[i];
                Backdrops.Room.In(Season.Winter).AddTo(stage.Node);
                (stage.task, stage.thanks, stage.why) = (round.Task, round.Thanks, round.Why);
                (stage.player, stage.nextPlayer) = (Girl(stage.Node, i), Girl(stage.Node, i + 1));
                // The bag is in no look, so the last figure gets it in her hand here.
                if (i == s_rounds.Length - 1)
                    stage.nextPlayer.Hold(Clothes.Held(SmallBag, s_bag), 110);
                stage.wardrobe = new Node("girl", stage.Node) { LocalPosition = new(GirlX, Floor + (GirlHeight / 2), 0) }.Add<DropPlace>();
                // The area leaves room for the tallest hat: it is 830 high and moved up by 135, so
                // it runs from 30 below the floor to 30 above a hat of 270 on a girl of 500.
                stage.wardrobe.Node.Area(new(400, GirlHeight + TallHat + 60), new(0, TallHat / 2));
                stage.wardrobe.BelongsTo(stage.player.Node);
                // Rail and clothes are children of this node, so they roll in together when the
                // stage moves it. It stands on the floor, and heights within it count from there.
                stage.hanger = new("rail", stage.Node) { LocalPosition = new(RailX, Floor, 0) };
                stage.hanger.Picture(s_rail, new(0, s_rail.Size.Y / 2), order: 10);
                // Only the places are shuffled. The things keep the order of the round's sizes, so
                // Answer still points at the right one on the next line.
                stage.hangObjs = [.. round.Sizes.Zip(Arrange.Row(round.Sizes.Length, ItemsApart).ExShuffle(), (item, at) => Item(stage.hanger, round.Draw(item.Size, item.Color), at))];
                stage.hangObjs[round.Answer].isCorrect = true;
                stage.particle = stage.Node.Effect(Particles.Clear);
            });
    }

    /// <param name="worn">How many of the things she wears already.</param>
    private static SkeletonRenderer Girl(Node stage, int worn)
    {
        var data = Cast.Of(s_looks[worn]);
        var figure = stage.Figure(data, new(GirlX, Floor), height: GirlHeight, order: 20);
        // The looks have neither buttons nor scarf. They are added here by count, from the first
        // and the second thing on, each one order higher than what it lies on.
        if (worn >= 1)
            figure.Bone("body").Picture(s_buttons, new(0, 42), order: 21);
        if (worn >= 2)
            figure.Bone("head").Picture(s_wound, new(0, -30), order: 22);
        return figure;
    }

    private static MM516_Item Item(Node rail, Picture picture, Vector2 at)
    {
        // Half the height is taken off so that the upper edge of each picture hangs at 626, just
        // under the bar, whose lower side is at 630.
        var node = rail.Picture(picture, at + new Vector2(0, RailHeight - 14 - (picture.Size.Y / 2)), order: 12).Node;
        // The areas are 230 wide at steps of 245, which leaves 15 between neighbours.
        node.Area(new(ItemsApart - 15, picture.Size.Y));
        BrightEdge.Add(node);
        return node.Add<MM516_Item>();
    }

    /// <summary>How the girl looks at first, and after each stage.</summary>
    private static Look[] Dress(Look girl)
    {
        var inCoat = girl with { Dress = Stock.Dress.Gown, DressColor = s_coat, Shirt = s_coat, Arms = s_coat };
        var inHat = inCoat with { Hat = Clothes.Worn(TallHat, s_hat) };
        // The scarf and the bag change no look, so the second and the last entry are repeated to
        // keep one for each count of things worn.
        return [girl, inCoat, inCoat, inHat, inHat];
    }

    private static readonly Picture s_buttons = Clothes.Buttons(s_coat);

    private static readonly Picture s_wound = Clothes.Wound(s_scarf);

    /// <summary>
    /// The origin is moved to the middle of the lower edge, so heights count from the floor. The
    /// extra 20 leaves room for the upper half of the bar at 640.
    /// </summary>
    private static readonly Picture s_rail = Picture.Draw("rail on wheels", 820, RailHeight + 20, static p => p.At(0, -(RailHeight + 20) / 2, static p =>
    {
        p.Fill(Shape.Ellipse(new(-400, 0, 800, 30)), Colors.Shadow);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Craft.Box(side * 385, (RailHeight / 2) + 20, 18, RailHeight - 40, 8), Colors.Steel);
            p.Fill(Shape.Circle(new(side * 385, 24), 22), Colors.Ink);
            p.Fill(Shape.Circle(new(side * 385, 24), 9), Colors.Steel);
        }
        p.Fill(Craft.Box(0, 62, 780, 16, 8), Colors.Steel.Darker(0.1f));
        p.Solid(Craft.Box(0, RailHeight, 800, 20, 10), Colors.Steel, 6);
    }));

    /// <summary>
    /// Answer is an index into Sizes: for the coat it is 1, the one of 340. Why is said when
    /// another one is given.
    /// </summary>
    private sealed record Round(Func<float, Color, Picture> Draw, (float Size, Color Color)[] Sizes, int Answer, string Task, string Thanks, string Why);
}

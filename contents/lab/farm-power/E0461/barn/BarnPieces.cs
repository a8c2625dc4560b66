using Tovana.Contents.Exp.E0461.Scripts;

namespace Tovana.Contents.Exp.E0461;

/// <summary>Fills the barn with all that can be touched there.</summary>
internal static class BarnPieces
{
    private const int Kinds = 5, ButtonOrder = 60;
    private const float RoofY = 545, BucketHeight = 130;

    public static void Fill(E0461_Stage05 stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.InsideTheBarn.AddTo(stage.Node);
        stage.Node.Figure(Cast.Bimo, new(-600, -450), order: 30, height: 360);
        stage.bucket = Hang(stage.Node, new(-190, 40), ground: new(-230, -440));
        stage.feed = Trough(stage.Node, new(130, -280));
        var horse = FarmAnimal.Add(stage.Node, FarmKind.Horse, new(-370, -320), 1.3f, 10, Animals.Get("grey horse"));
        horse.Node.Add<E0461_GrayHorse>(own => (own.bucket, own.remark) = (stage.bucket, E0461_SoundKey.TheGreyHorse));
        Node[] hens = [.. new[] { new Vector2(-40, -490), new(120, -450), new(240, -505) }.Select((feet, i) => Live(stage.Node, FarmKind.Hen, feet, 24 + i, E0461_SoundKey.TheHens))];
        Node[] sheep = [Live(stage.Node, FarmKind.Sheep, new(400, -300), 11, E0461_SoundKey.TheSheep), Live(stage.Node, FarmKind.Sheep, new(610, -330), 12, E0461_SoundKey.TheSheep)];
        var straw = stage.Node.Picture(Straw.Heap(340, 200), new(510, -430), order: 22).Node;
        straw.Area(new(310, 180));
        straw.Add<E0461_Straw>(own => (own.particle, own.remark) = (stage.Node.Effect(FlyingStraw, order: 40), E0461_SoundKey.TheStraw));
        // The hand shows the horse first, and then something else in each play.
        var others = Game.Current.Random.Shuffle([.. hens, .. sheep, straw, stage.bucket.Node]);
        stage.interactionObjects = TellingThings.Add(stage.Node, button: new(0, 150), ButtonOrder, Kinds, [horse.Node, .. others]).Alike(hens).Alike(sheep).GoesOn();
    }

    private static ParticleSettings FlyingStraw => Particles.Stars with { Looks = [Straw.Stalk], Colors = [Color.White, Color.Rgb(0xFFE9B0)] };

    private static Node Live(Node parent, FarmKind kind, Vector2 feet, int order, string remark)
    {
        var animal = FarmAnimal.Add(parent, kind, feet, 1.25f, order).Node;
        animal.Add<E0461_SpineInteractionObject>(own => own.remark = remark);
        return animal;
    }

    /// <summary>A bucket on a rope.</summary>
    private static E0461_Bucket Hang(Node parent, Vector2 at, Vector2 ground)
    {
        var length = RoofY - at.Y - (BucketHeight / 2) + 20;
        var rope = parent.Picture(Picture.Draw($"rope {length}", 12, length, p => p.Fill(Craft.Box(0, 0, 9, length, 4), Color.Rgb(0xE8D3A4))), new(at.X, RoofY - (length / 2)), order: 8).Node;
        var bucket = parent.Picture(Pictures.Get("bucket"), at, BucketHeight, order: 20).Node;
        bucket.Name = "bucket on a hook";
        bucket.Area(new(BucketHeight));
        return bucket.Add<E0461_Bucket>(own => (own.rope, own.ground, own.remark) = (rope, ground, E0461_SoundKey.TheBucket));
    }

    private static E0461_Feed Trough(Node parent, Vector2 at)
    {
        var wood = Color.Rgb(0xA9703F);
        var trough = new Node("trough", parent) { LocalPosition = new(at, 0) };
        trough.Picture(Picture.Draw("back of a trough", 320, 130, p => p.Fill(Shape.Rounded(8, new(-150, 46), new(150, 46), new(128, 0), new(-128, 0)), wood.Darker(0.4f))), default, order: 6);
        var feed = trough.Picture(Picture.Draw("feed", 300, 90, static p =>
        {
            for (var i = 0; i < 26; i++)
                p.Fill(Shape.Circle(new(-118 + (i * 73 % 236), -8 + (i * 31 % 30)), 17), i % 3 == 0 ? Colors.Orange : Color.Rgb(0xF7D35C).Darker(i % 4 * 0.04f));
        }), new(0, 36), order: 7).Node;
        feed.IsSwitchedOn = false;
        trough.Picture(Picture.Draw("front of a trough", 320, 130, p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Craft.Box(side * 104, -44, 22, 40, 4), wood.Darker(0.25f));
            p.Solid(Shape.Rounded(8, new(-156, 30), new(156, 30), new(126, -42), new(-126, -42)), wood, 10);
            p.Fill(Craft.Box(0, 26, 318, 14, 7), wood.Lighter(0.25f));
        }), default, order: 8);
        trough.Area(new(310, 120));
        return trough.Add<E0461_Feed>(own => own.feedImage = feed);
    }
}

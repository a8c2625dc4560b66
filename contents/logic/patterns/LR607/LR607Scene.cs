namespace Tovana.Contents.Logic.LR607;

/// <summary>Six times a rail with six hangers, wherever the clothes are worn, and what is missing in two baskets.</summary>
public sealed class LR607Scene : Lecture
{
    private const int Hangers = 6;
    private const float RailAt = -170, RailTop = 250, Apart = 172, ClothesHeight = 190, ClothesAt = 85, BasketsAt = -455, BasketsApart = 440;

    private static readonly Color[] s_baskets = [Color.Rgb(0x5DB7C4), Color.Rgb(0xF79AB4)];

    private static readonly (Backdrop Where, Picture[] Kinds, string Rule, string Row, string Clear)[] s_rounds =
    [
        (Backdrops.Garden, [Pictures.Get("t-shirt").Tint(Colors.Red), Pictures.Get("jeans")], "ABABAb", LR607_SoundKey.row0, LR607_SoundKey.clear0),
        (Backdrops.Park.In(Season.Spring), [Pictures.Get("dress"), Pictures.Get("scarf")], "ABAbAB", LR607_SoundKey.row1, LR607_SoundKey.clear1),
        (Backdrops.HouseFront.In(Season.Autumn), [Pictures.Get("coat").Tint(Colors.Blue), Pictures.Get("womans hat")], "ABABab", LR607_SoundKey.row2, LR607_SoundKey.clear2),
        (Backdrops.Room.In(Season.Winter), [Pictures.Get("socks"), Pictures.Get("gloves")], "ABABab", LR607_SoundKey.row3, LR607_SoundKey.clear3),
        (Backdrops.Playground, [Pictures.Get("shorts"), Pictures.Get("running shirt")], "ABabab", LR607_SoundKey.row4, LR607_SoundKey.clear4),
        (Backdrops.FairyLand.At(Daytime.Evening), [Pictures.Get("kimono"), Pictures.Get("t-shirt").Tint(Colors.Green)], "ababab", LR607_SoundKey.row5, LR607_SoundKey.clear5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LR607_Share, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9C8F0));
        Furnish(scene.Share);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LR607_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // Nobody shall find the kinds by their sides.
                var baskets = Game.Current.Random.Shuffle(Arrange.Row(2, BasketsApart));
                stage.showHandGuideAtAppear = i == 0;
                stage.row = new(stage.Node, round.Rule, [.. Enumerable.Range(0, Hangers).Select(PlaceOf)], (kind, at) => Hang(stage.Node, round.Kinds[kind - 'A'], at), new(156, 220));
                stage.choices = [.. baskets.SelectMany((basket, kind) => stage.row.Pile((char)('A' + kind), basket + new Vector2(RailAt, BasketsAt + 98), 95))];
                stage.narrations = [LR607_SoundKey.narr2];
                (stage.told, stage.clear) = (round.Row, round.Clear);
            });
    }

    /// <summary>Held by its middle. Its paint begins at the hanger, however flat it is.</summary>
    private static Node Hang(Node stage, Picture piece, Vector2 at)
    {
        var node = new Node(piece.Name, stage) { LocalPosition = new(at, 0) };
        node.Area(new(ClothesHeight));
        var air = (piece.Size.Y / 2) - piece.Painted().Top;
        node.Picture(piece, new(0, air * ClothesHeight / piece.Size.Y), ClothesHeight, order: 22);
        return node;
    }

    private static Vector2 PlaceOf(int hanger) => Arrange.Row(Hangers, Apart)[hanger] + new Vector2(RailAt, ClothesAt);

    /// <summary>The girl, the rail and the baskets. All places have the same ground.</summary>
    private static void Furnish(LR607_Share share)
    {
        var ground = Backdrops.Garden.Where(Place.Ground).Bottom;
        share.girl = share.Node.Figure(Guests.Get("girl"), new(560, ground - 40), order: 30);
        (share.fx_clear, share.fx_particle_note) = (share.Node.Effect(Particles.Stars), share.Node.Effect(Particles.Notes with { Area = new(1100, 0), Rate = 9 }));
        share.Node.Picture(Wardrobe.Rail(Hangers * Apart, RailTop - ground), new(RailAt, (RailTop + ground) / 2), RailTop - ground, order: 15);
        foreach (var hanger in Arrange.Row(Hangers, Apart))
            share.Node.Picture(Wardrobe.Hanger, hanger + new Vector2(RailAt, RailTop - 62), 120, order: 20);
        share.baskets = [.. Arrange.Row(2, BasketsApart).Zip(s_baskets, (at, color) =>
            share.Node.Picture(Wardrobe.Basket(color), at + new Vector2(RailAt, BasketsAt), Wardrobe.BasketHeight, order: 50).Node)];
    }
}

namespace Tovana.Contents.Logic.LS611;

/// <summary>Five places, each seen from above and from the side.</summary>
public sealed class LS611Scene : Lecture
{
    private const float ChoiceHeight = 290, ChoicesAt = -275, Apart = 405, BesideFlyer = 110, LandedSize = 1.3f;

    private static readonly Vector2 s_flyer = new(-470, -40), s_example = new(60, 225), s_landed = new(-260, -330), s_thing = new(180, -330);

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Beach, Grounds.Sand, Pictures.Get("palm tree"), 520, [FromAbove.PalmTree, ShipsFromAbove.Boat], 0,
            LS611_SoundKey.beach_hi, LS611_SoundKey._3kr_l_na_18, LS611_SoundKey.beach_smile, ["", LS611_SoundKey.boat]),
        new(Backdrops.Park.In(Season.Spring), Grounds.Lawn.In(Season.Spring), FromTheSide.Cake, 330, [FromAbove.Gift, FromAbove.Cake], 1,
            LS611_SoundKey.park_hi, LS611_SoundKey.park_look, LS611_SoundKey.park_smile, [LS611_SoundKey.gift, ""]),
        new(Backdrops.CropField, Grounds.Earth, FromTheSide.Hat, 190, [FromAbove.Hat, FromAbove.Cap], 0,
            LS611_SoundKey.field_hi, LS611_SoundKey.field_look, LS611_SoundKey.field_smile, ["", LS611_SoundKey.cap]),
        new(Backdrops.SnowField.At(Daytime.Evening), Grounds.Snow, FromTheSide.Mug, 170, [FromAbove.Teapot, FromAbove.Glass, FromAbove.Mug], 2,
            LS611_SoundKey.snow_hi, LS611_SoundKey.snow_look, LS611_SoundKey.snow_smile, [LS611_SoundKey.teapot, LS611_SoundKey.glass, ""]) { Held = FromTheSide.Mug },
        new(Backdrops.Kitchen, Grounds.Tiles, FromTheSide.Pan, 105, [FromAbove.Pot, FromAbove.Pan, FromAbove.Bowl], 1,
            LS611_SoundKey.kitchen_hi, LS611_SoundKey.kitchen_look, LS611_SoundKey.kitchen_smile, [LS611_SoundKey.pot, "", LS611_SoundKey.bowl]) { Held = FromTheSide.PanWithPancake },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3FF));
        foreach (var round in s_rounds)
            scene.Stage<LS611_Stage>(stage =>
            {
                AddGround(stage, round);
                AddPlace(stage, round);
                (stage.hi, stage.look, stage.smile) = (round.Hi, round.Look, round.Smile);
                stage.reasons = stage.choices.Zip(round.Reasons).ToDictionary();
            });
    }

    private static void AddGround(LS611_Stage stage, Round round)
    {
        var above = stage.initBG = Group(stage.Node, "from above", order: 50);
        round.Ground.AddTo(above);
        var shift = new Vector2(round.Choices.Length > 2 ? BesideFlyer : 0, ChoicesAt);
        foreach (var (picture, at) in round.Choices.Zip(Arrange.Row(round.Choices.Length, Apart)))
        {
            var choice = above.Picture(picture, at + shift, ChoiceHeight, order: 10).Node;
            choice.Area(new(ChoiceHeight));
            stage.choices.Add(choice);
        }
        stage.answers = [stage.choices[round.Answer]];
        stage.useShuffle = true;
        stage.flyer = new Node("flyer", above) { LocalPosition = new(s_flyer, 0) };
        stage.flyer.Picture(Things.Parachute(Colors.Orange), new(0, 300), 400, order: 30);
        stage.flyer.Figure(Cast.Bimo, new(0, -120), 0.9f, order: 31).State.Set(0, "hang", loop: true);
        stage.example = new Node("example", above) { LocalPosition = new(s_example, 0) };
        stage.example.Picture(Things.SpeechBubble(480, 290, -0.8f), default, 420, order: 40);
        stage.example.Area(new(480, 290));
        var size = round.Side.Size * MathF.Min(360 / round.Side.Size.X, 220 / round.Side.Size.Y);
        stage.example.Picture(round.Side, new(0, 20), size.Y, order: 41);
    }

    private static void AddPlace(LS611_Stage stage, Round round)
    {
        var place = stage.clearBG = Group(stage.Node, "from the side", order: 40);
        round.Where.AddTo(place);
        stage.landed = place.Figure(Cast.Bimo, s_landed, LandedSize, order: 11);
        if (round.Held is { } held)
            stage.landed.Hold(held, round.Height / LandedSize * held.Size.Y / round.Side.Size.Y);
        else
            place.Picture(round.Side, s_thing + new Vector2(0, round.Height / 2), round.Height, order: 10);
    }

    /// <summary>What fades as one, and covers the other.</summary>
    private static Node Group(Node stage, string name, int order)
    {
        var node = new Node(name, stage);
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        return node;
    }

    private sealed record Round(
        Backdrop Where, Backdrop Ground, Picture Side, float Height, Picture[] Choices, int Answer, string Hi, string Look, string Smile, string[] Reasons)
    {
        /// <summary>What Bimo holds when he has landed, where the thing doesn't stand on the ground.</summary>
        public Picture? Held { get; init; }
    }
}

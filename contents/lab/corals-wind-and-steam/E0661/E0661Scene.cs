namespace Tovana.Contents.Exp.E0661;

/// <summary>A little fish calls, because its coral turns pale. The child dives to it with Bimo, learns what coral is, and finds out who lives there.</summary>
public sealed class E0661Scene : MissionScene
{
    private const float CoralSize = 330, AnimalSize = 170, CardSize = 128, CardsY = 350;
    private const int Back = 10, Front = 20, Friends = 30, Cards = 50;

    /// <summary>The feet of the corals behind which somebody hides, and how high he is there.</summary>
    private static readonly (int Kind, Vector2 At, float Height, int Order)[] s_hidingPlaces =
    [
        (5, new(-570, -350), 200, Back), (1, new(-235, -345), 225, Back), (3, new(100, -350), 190, Back),
        (2, new(-400, -505), 172, Front), (4, new(-55, -510), 160, Front),
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        FishCalls.HearsThePhone, FishCalls.CallsFromTheSea, FishCalls.WantsToSeeUnderWater, FishCalls.LooksThroughAGlass, FishCalls.DivesDown,
        WhatCoralIs.IsTurningPale, WhatCoralIs.Wonders, WhatCoralIs.LooksLikeAPlant, WhatCoralIs.IsAnAnimal, WhatCoralIs.IsAHome,
        StormComes.WaitsForAHighFive, StormComes.GetsDark,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x6CC7E6), steps: 5);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(450, 220), new(480, 360)));
        scene.Stage<E0661Stage4>(static stage =>
        {
            stage.records = 6;
            FishCalls.Beach.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-560, -330), size: 1.2f);
            stage.call = IncomingCall.Add(stage.Node, Reef.LittleFish, Color.Rgb(0x9EE0F0));
            stage.choice = FilmChoice.Add(stage.Node, DivingMask.Look, new(Pictures.Get("glass"), Detour: FishCalls.LooksThroughAGlass, MayBeTried: true));
            (stage.choice.swells, stage.choice.secondsToSee) = (0, 0);
        });
        scene.Stage<E0661Stage9>(static stage =>
        {
            stage.records = 5;
            Reef.Place.AddTo(stage.Node);
            stage.choice = FilmChoice.Add(stage.Node, Pictures.Get("tulip"), Pictures.Get("cat"));
            (stage.choice.popsUp, stage.choice.swells, stage.choice.secondsToSee) = (true, 0, 0);
        });
        scene.Stage<E0661Stage14>(Hide);
        scene.Stage<E0661Stage15>(static stage =>
        {
            stage.records = 2;
            Reef.Place.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.highFive = FilmButton.HighFive(front, Color.Rgb(0x6EC1F2), new(330, -40));
            stage.highFive.goesAtOnce = true;
            stage.highFiveEffect = front.Effect(Particles.Stars, order: 5);
            stage.highFiveEffect.Node.LocalPosition = stage.highFive.Node.LocalPosition;
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0x9EE0F0));
            stage.lastTalk.breath = 0.5f;
        });
    }

    private static void Hide(E0661Stage14 stage)
    {
        Reef.Place.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        Grow(0, new(370, -355), Back);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(590, -440), 1.1f, order: Friends).Dive();
        stage.Node.Figure(Reef.LittleFish, new(560, 90), order: Friends);
        (SkeletonData Animal, string Remark)[] animals =
        [
            (Animals.Get("blue fish"), E0661_SoundKey.Narration3),
            (Rigs.Animal(Pictures.Get("crab")), E0661_SoundKey.Narration4),
            (Rigs.Animal(Pictures.Get("octopus")), E0661_SoundKey.Narration5),
            (Rigs.Animal(Pictures.Get("shrimp")), E0661_SoundKey.Narration6),
            (Animals.Get("turtle"), E0661_SoundKey.Narration7),
        ];
        stage.frame = new Node("frame", stage.Node);
        var board = new Vector2((animals.Length * (CardSize + 16)) + 40, CardSize + 40);
        stage.frame.Picture(Things.Board(board.X, board.Y), new(0, CardsY), order: Cards);
        stage.decoys.Add((Rect.Around(new(0, CardsY), board), E0661_SoundKey.OnlyPictures));
        var cards = Arrange.Row(animals.Length, CardSize + 16);
        foreach (var (place, (animal, remark), at) in Game.Current.Random.Shuffle(s_hidingPlaces).Zip(animals, cards))
        {
            Grow(place.Kind, place.At, place.Order + 1);
            var figure = stage.Node.Figure(animal, place.At + new Vector2(0, place.Height), height: AnimalSize, order: place.Order);
            figure.Node.Area(figure.LocalBounds.Size, figure.LocalBounds.Center);
            var card = stage.frame.Picture(animal.ToPicture("idle", 0).OnCard(Colors.Blue, CardSize, CardSize), new(at.X, CardsY), CardSize, Cards + 1);
            stage.items.Add(figure.Node.Add<E0661QuizItem>(item => (item.figure, item.card, item.remark) = (figure, card.Node, remark)));
        }

        void Grow(int kind, Vector2 foot, int order)
        {
            stage.Node.Picture(CoralRock.Flat, CoralRock.FlatBelow(foot), order: order);
            var coral = foot + new Vector2(0, CoralSize / 2);
            stage.Node.Picture(Corals.Get(kind), coral, CoralSize, order);
            stage.decoys.Add((Rect.Around(coral, new(CoralSize * 0.8f, CoralSize)), E0661_SoundKey.CoralToo));
        }
    }
}

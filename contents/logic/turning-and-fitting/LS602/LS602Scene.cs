namespace Tovana.Contents.Logic.LS602;

/// <summary>A boy with his picture machine in five places. Its window has more and more strips.</summary>
public sealed class LS602Scene : Lecture
{
    private const float Seam = 4;

    private static readonly Vector2 s_machine = new(190, -25), s_hero = new(-500, -440), s_bubble = new(-440, 245);

    /// <summary>What the machine can show, which of it is wanted, and by how much each strip is beside it at first.</summary>
    private static Round[] Rounds =>
    [
        new(Backdrops.Playground, Colors.Red, 0xFFF1CF, Named("basketball", "soccer ball", "volleyball", "tennis"), 0, [1, -1],
            LS602_SoundKey.ball_hi, LS602_SoundKey.ball_task, LS602_SoundKey.ball_other, LS602_SoundKey.ball_smile),
        new(Backdrops.CarPark, Colors.Blue, 0xDDF0FF, Named("bus", "fire engine", "delivery truck", "automobile"), 1, [-1, 1],
            LS602_SoundKey.car_hi, LS602_SoundKey.car_task, LS602_SoundKey.car_other, LS602_SoundKey.car_smile),
        new(Backdrops.Meadow.In(Season.Autumn), Colors.Green, 0xFFE9D6, Named("elephant", "giraffe", "tiger", "panda"), 0, [1, -1, 1],
            LS602_SoundKey.zoo_hi, LS602_SoundKey.zoo_task, LS602_SoundKey.zoo_other, LS602_SoundKey.zoo_smile),
        new(Backdrops.Shop, Colors.Orange, 0xE4F7E0, Named("watermelon", "banana", "strawberry", "peach"), 2, [-1, 1, -1],
            LS602_SoundKey.fruit_hi, LS602_SoundKey.fruit_task, LS602_SoundKey.fruit_other, LS602_SoundKey.fruit_smile),
        new(Backdrops.AmusementPark.At(Daytime.Night), Colors.Purple, 0xFFF6E4, Named("robot", "jack-o-lantern", "clown face", "alien monster"), 2, [1, -1, 1, -1],
            LS602_SoundKey.clown_hi, LS602_SoundKey.clown_task, LS602_SoundKey.clown_other, LS602_SoundKey.clown_smile),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC9B8));
        foreach (var round in Rounds)
            scene.Stage<LS602_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                Picture[] cards = [.. round.Pictures.Select(picture => PictureMachine.Card(picture, Color.Rgb(round.Ground)))];
                stage._answerFullImage = round.Pictures[round.Answer];
                AddMachine(stage, round, cards);
                stage.CharacterAni = stage.Node.Figure(Guests.Get("boy"), s_hero, 1.3f, order: 30);
                stage.AnswerGrop = new Node("wish", stage.Node) { LocalPosition = new(s_bubble, 0) };
                stage.AnswerGrop.Picture(Things.SpeechBubble(280, 250, -0.3f), default, 370, order: 40);
                stage.AnswerGrop.Picture(stage._answerFullImage, new(0, 18), 180, order: 41);
                stage.AnswerImage = round.Answer;
                (stage.hi, stage.task, stage.noAnswer, stage.smile) = (round.Hi, round.Task, round.Other, round.Smile);
            });
    }

    private static void AddMachine(LS602_Stage stage, Round round, Picture[] cards)
    {
        var machine = new Node("machine", stage.Node) { LocalPosition = new(s_machine, 0) };
        var body = PictureMachine.Body(round.Machine);
        machine.Picture(body, new(0, -30), order: 20);
        var window = new Node("window", machine);
        window.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 15));
        var ground = Picture.Draw("window", PictureMachine.Window, PictureMachine.Window, static p => p.Fill(Craft.Box(0, 0, PictureMachine.Window, PictureMachine.Window), Color.White));
        window.Add<SpriteMask>(mask => mask.Sprite = new(ground));
        // Between the strips one doesn't look through the machine.
        machine.Picture(ground, default, order: 14);
        var (count, width) = (round.Beside.Length, PictureMachine.Window / round.Beside.Length);
        stage._scrollController = [.. round.Beside.Select((beside, i) =>
        {
            var part = new Rect((float)i / count, 0, (width - Seam) / PictureMachine.Window, 1);
            return LS602_Scroll.Add(window, [.. cards.Select(card => card.Part(part))], ((i + 0.5f) * width) - (PictureMachine.Window / 2), round.Answer + beside);
        })];
        stage.FullFrame = machine.Picture(cards[round.Answer], default, PictureMachine.Window, order: 22).Node;
    }

    private static Picture[] Named(params string[] names) => Array.ConvertAll(names, Pictures.Get);

    private sealed record Round(
        Backdrop Where, Color Machine, uint Ground, Picture[] Pictures, int Answer, int[] Beside, string Hi, string Task, string Other, string Smile);
}

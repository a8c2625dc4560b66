namespace Tovana.Contents.Logic.LM605;

/// <summary>An evening before the television, from the afternoon to the night.</summary>
public sealed class LM605Scene : Lecture
{
    private const float RudovHeight = 560;

    private static readonly Vector2 s_screen = new(85, 112), s_rudov = new(-545, -480), s_cards = new(85, -405);

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>>
    {
        ["LM605_MOV0"] = ShortFilms.Stars,
        ["LM605_MOV1"] = ShortFilms.Race,
        ["LM605_MOV2"] = ShortFilms.Cake,
        ["LM605_MOV3"] = ShortFilms.Present,
    };

    /// <summary>The first picture is the right one.</summary>
    private static (Backdrop Where, string Film, Picture Answer, (Picture, string)[] Choices, string Look, string Question, string Told)[] Rounds =>
    [
        (Backdrops.Room, "LM605_MOV0", Cast.Dozo.ToPicture("sleep"), [(Cast.Dozo.ToPicture(), ""), (Cast.Vezo.ToPicture(), LM605_SoundKey.vezo_awake)],
            LM605_SoundKey.intro0, LM605_SoundKey.quiznarration0, LM605_SoundKey.rudov_stageclear_1),
        (Backdrops.ToyRoom, "LM605_MOV1", Cast.Veziz.ToPicture("clear", 0.3f), [(Cast.Veziz.ToPicture(), ""), (Cast.Komi.ToPicture(), LM605_SoundKey.komi_second), (Cast.Vovev.ToPicture(), LM605_SoundKey.vovev_last)],
            LM605_SoundKey.intro1, LM605_SoundKey.quiznarration1, LM605_SoundKey.rudov_stageclear_2),
        (Backdrops.Bedroom.At(Daytime.Evening), "LM605_MOV2", Cast.Dodu.ToPicture("eat", 0.4f), [(Cast.Dodu.ToPicture(), ""), (Cast.Komi.ToPicture(), LM605_SoundKey.komi_asleep), (Guests.Get("girl").ToPicture(), LM605_SoundKey.girl_away)],
            LM605_SoundKey.intro2, LM605_SoundKey.quiznarration2, LM605_SoundKey.rudov_stageclear_3),
        (Backdrops.Room.At(Daytime.Night), "LM605_MOV3", Animals.Get("frog").ToPicture(), [(Animals.Get("frog").ToPicture(), ""), (Pictures.Get("teddy bear"), LM605_SoundKey.no_teddy), (Animals.Get("rabbit").ToPicture(), LM605_SoundKey.no_rabbit)],
            LM605_SoundKey.intro3, LM605_SoundKey.quiznarration3, LM605_SoundKey.rudov_stageclear_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x4A4F7A));
        foreach (var round in Rounds)
            scene.Stage<LM605_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.television = Television.Add(stage.Node, s_screen, round.Film, order: 5);
                stage.rudov = stage.Node.Figure(Cast.Rudov, s_rudov, height: RudovHeight, order: 20);
                stage.OfferCards(s_cards, answers: [0], round.Choices);
                (stage.answer, stage.look, stage.question, stage.told) = (round.Answer, round.Look, round.Question, round.Told);
            });
    }
}

namespace Tovana.Contents.Math.MM609;

/// <summary>A witch has turned four children into animals. Whoever sets the clock to the time that an animal names sets it free.</summary>
public sealed class MM609Scene : ClockScene
{
    private const string Film = "MM609_MOV0";
    private const float ClockSize = 0.94f;

    private static readonly Vector2 s_clock = new(285, 0), s_bubble = new(-430, 245);

    /// <summary>In the order of those who are spellbound; the times are in minutes.</summary>
    private static readonly (int Time, string Ask, string Hint, string Call, string Change, string Thanks, string Answer)[] s_rounds =
    [
        (90, MM609_SoundKey.kr_mm609_na_02_b, MM609_SoundKey.HintHalf, MM609_SoundKey.mm609_frog, MM609_SoundKey.mm609_transform_3, MM609_SoundKey.kr_m_male_03_01_01, MM609_SoundKey.kr_mm609_na_03_b),
        (300, MM609_SoundKey.AskFive, MM609_SoundKey.HintHour, MM609_SoundKey.mm609_cat, MM609_SoundKey.mm609_transform_4, MM609_SoundKey.ThanksCat, MM609_SoundKey.kr_mm609_na_04_b),
        (600, MM609_SoundKey.AskTen, MM609_SoundKey.HintHour, MM609_SoundKey.mm609_chick_4, MM609_SoundKey.mm609_transform_3, MM609_SoundKey.ThanksChick, MM609_SoundKey.kr_mm609_na_05_b),
        (510, MM609_SoundKey.AskEightThirty, MM609_SoundKey.HintHalf, MM609_SoundKey.mm609_pig, MM609_SoundKey.mm609_transform_4, MM609_SoundKey.ThanksPig, MM609_SoundKey.kr_mm609_na_06_b),
    ];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = WitchFilm.Tell };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        foreach (var (who, round) in SpellBound.All.Zip(s_rounds))
            scene.Stage<MM609_Stage>(stage =>
            {
                Backdrops.Castle.AddTo(stage.Node);
                var at = new Vector2(s_bubble.X - 50, Backdrops.Castle.Where(Place.Ground).Bottom - 40);
                stage.animal = stage.Node.Figure(who.Animal, at, SpellBound.Size, order: 10);
                stage.child = stage.Node.Figure(who.Child, at, SpellBound.Size, order: 10);
                stage.smoke = stage.Node.Effect(Particles.Puff, at: at + new Vector2(0, 200), order: 60);
                stage.clock = AddClock(stage.Node, s_clock, ClockSize, order: 20);
                stage.timePanel = new Node("bubble", stage.Node) { LocalPosition = new(s_bubble, 0) };
                stage.timePanel.Picture(Things.SpeechBubble(400, 230, -0.2f), default, 340, order: 40);
                stage.sign = TimeSign.Add(stage.timePanel, default, 150, order: 41);
                (stage.time, stage.question, stage.hint, stage.call) = (round.Time, round.Ask, round.Hint, round.Call);
                (stage.change, stage.thanks, stage.answer) = (round.Change, round.Thanks, round.Answer);
            });
    }
}

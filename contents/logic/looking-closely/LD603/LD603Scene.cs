namespace Tovana.Contents.Logic.LD603;

/// <summary>Five beasts that roar. The first two look for their twins; the others first for their shadows.</summary>
public sealed class LD603Scene : Lecture
{
    private const float HeroX = -60, Beside = 170, Ground = -255, BeastHeight = 480, CardWidth = 250, CardHeight = 262, Apart = 276, PoseAt = 0.3f, Around = 600;

    private static readonly Color s_shadow = Color.Rgb(0x4A4060);

    /// <summary>Who and what is on a card, and why it is the wrong one.</summary>
    private static readonly Round[] s_rounds =
    [
        new(Kind.Solo, Backdrops.DinosaurLand, LD603_SoundKey.Narr1, LD603_SoundKey.Narr2, LD603_SoundKey.smile0, static () =>
            [new("tiger"), new("lion", LD603_SoundKey.lion0), new("bear", LD603_SoundKey.bear0)]),
        new(Kind.Solo, Backdrops.Beach, LD603_SoundKey.hi1, LD603_SoundKey.ask1, LD603_SoundKey.smile1, static () =>
            [new("lion", Wears: new(Pictures.Get("crown"))), new("lion", LD603_SoundKey.plain1), new("lion", LD603_SoundKey.cap1, new(Pictures.Get("billed cap")))]),
        new(Kind.Opening, Backdrops.SnowField, LD603_SoundKey.hi2, LD603_SoundKey.ask2, LD603_SoundKey.smile2, static () =>
            [new("wolf"), new("rabbit", LD603_SoundKey.rabbit2), new("bear", LD603_SoundKey.round2)]),
        new(Kind.Closing, Backdrops.SnowField.At(Daytime.Night), LD603_SoundKey.hi3, LD603_SoundKey.ask3, LD603_SoundKey.smile3, static () =>
            [new("wolf"), new("dog", LD603_SoundKey.dog3), new("raccoon", LD603_SoundKey.raccoon3)]),
        new(Kind.Opening, Backdrops.AmusementPark, LD603_SoundKey.hi4, LD603_SoundKey.ask4, LD603_SoundKey.smile4, static () =>
            [Bear(Hats.Pointed(Colors.Blue)), Bear(Pictures.Get("top hat"), LD603_SoundKey.top4), Bear(Pictures.Get("crown"), LD603_SoundKey.crown4), Bear(null, LD603_SoundKey.none4)]),
        new(Kind.Closing, Backdrops.AmusementPark.At(Daytime.Evening), LD603_SoundKey.hi5, LD603_SoundKey.ask5, LD603_SoundKey.smile5, static () =>
            [Bear(Hats.Pointed(Colors.Blue)), Bear(Hats.Pointed(Colors.Red), LD603_SoundKey.red5), Bear(Hats.Pointed(Colors.Yellow), LD603_SoundKey.yellow5), Bear(Hats.Pointed(Colors.Green), LD603_SoundKey.green5)]),
        new(Kind.Opening, Backdrops.Castle, LD603_SoundKey.hi6, LD603_SoundKey.ask6, LD603_SoundKey.smile6, static () =>
            [Monkey("balloon"), Monkey("umbrella", LD603_SoundKey.umbrella6), Monkey("banana", LD603_SoundKey.banana6), Monkey("fish", LD603_SoundKey.fish6)]),
        new(Kind.Closing, Backdrops.Castle.At(Daytime.Night), LD603_SoundKey.hi7, LD603_SoundKey.ask7, LD603_SoundKey.smile7, static () =>
            [Monkey("balloon", null, "top hat"), Monkey("balloon", LD603_SoundKey.hat7), Monkey("banana", LD603_SoundKey.food7, "top hat"), Monkey("balloon", LD603_SoundKey.crown7, "crown")]),
    ];

    private enum Kind
    {
        /// <summary>It comes running, looks for its shadow, and runs on.</summary>
        Opening,
        /// <summary>It is there already, and looks for its twin.</summary>
        Closing,
        /// <summary>It comes running, and looks for its twin.</summary>
        Solo,
    }

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7B5CB));
        foreach (var round in s_rounds)
            scene.Stage<LD603_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var beasts = round.Beasts();
                stage.hero = Add(stage.Node, beasts[0], HeroX, order: 30);
                stage.pose = beasts[0].Pose;
                (stage.roar, stage.fail) = beasts[0].Name switch
                {
                    "lion" => (LD603_SoundKey.fxRoar2, LD603_SoundKey.fxFail2),
                    "wolf" => (LD603_SoundKey.fxRoar3, LD603_SoundKey.fxFail3),
                    "polar bear" => (LD603_SoundKey.fxRoar4, LD603_SoundKey.fxFail4),
                    "monkey" => (LD603_SoundKey.fxRoar5, LD603_SoundKey.fxFail5),
                    _ => (LD603_SoundKey.fxRoar1, LD603_SoundKey.fxFail1),
                };
                stage.isOpening = round.Kind != Kind.Closing;
                stage.turnsBack = beasts[0].Name == "monkey";
                if (round.Kind != Kind.Opening)
                    stage.hero2 = Add(stage.Node, beasts[0], HeroX + Beside, order: 31);
                stage.LayOut([.. beasts.Select(static beast => beast.Look()).InOneScale().Select(look => Card(look, isShadow: round.Kind == Kind.Opening))], [.. beasts.Skip(1).Select(static beast => beast.Reason!)], Apart);
                (stage.hi, stage.look, stage.smile) = (round.Hi, round.Question, round.Smile);
            });
    }

    private static Beast Bear(Picture? hat, string? reason = null) => new("polar bear", reason, new(hat));

    /// <summary>It holds the thing up, so that one can see its shadow.</summary>
    private static Beast Monkey(string thing, string? reason = null, string? hat = null) =>
        new("monkey", reason, new(hat is null ? null : Pictures.Get(hat), Held: Pictures.Get(thing)), "greeting");

    private static SkeletonRenderer Add(Node stage, Beast beast, float x, int order)
    {
        var data = Guests.Get(beast.Name);
        var figure = stage.Figure(data, new(x, Ground), height: BeastHeight, order: order);
        beast.Wears?.PutOn(figure);
        // Whoever takes its hat, or the thing in its hand, has taken the beast.
        if (beast.Wears is not null)
            figure.Node.Area(new(Around, Around), new(0, Around / 2));
        return figure;
    }

    private static Picture Card(Picture look, bool isShadow) =>
        (isShadow ? look.Silhouette(s_shadow) : look).On(Things.Card("", Colors.Pink, CardWidth, CardHeight), new(CardWidth - 50, CardHeight - 40));

    private sealed record Beast(string Name, string? Reason = null, Costume? Wears = null, string Pose = "idle")
    {
        public Picture Look() => Guests.Get(Name).ToPicture(Pose, PoseAt, dress: figure => Wears?.PutOn(figure));
    }

    /// <param name="Kind">What is looked for, and how it begins.</param>
    /// <param name="Where">The place.</param>
    /// <param name="Hi">Is said at first.</param>
    /// <param name="Question">The task.</param>
    /// <param name="Smile">Is said with the right card.</param>
    /// <param name="Beasts">The first one is there itself, and on the right card.</param>
    private sealed record Round(Kind Kind, Backdrop Where, string Hi, string Question, string Smile, Func<Beast[]> Beasts);
}

/*
 * Lays out the whole mission as a row of stages: a film, three dough tasks, a film, three tasks
 * with sweets, a film, then decorating, the photo and the party. The order of the Stage calls in
 * Build is the order of the story. Each machine task is a Batch, whose letters become flavours
 * only when its stage is filled. One cupcake is made ahead of the last stages and shared by the
 * decorating table and the photo.
 */
namespace Tovana.Contents.Exp.E0363;

/// <summary>A hundred cupcakes: the child tells two machines what to do, and decorates the last one itself.</summary>
[SoundsOf(typeof(CodingScene))]
public sealed class E0363Scene : MissionScene
{
    /// <summary>What each case wants. Which letter is which flavour changes from play to play.</summary>
    private static readonly Batch[]
        s_dough =
        [
            new("aba", E0363_SoundKey.kr_E0363_ppi_cut, E0363_SoundKey.ppi_04),
            new("bba", E0363_SoundKey.ppi_01_3, E0363_SoundKey.ppi_05),
            new("abb", E0363_SoundKey.ppi_01_4, E0363_SoundKey.ppi_06),
        ],
        s_sweets =
        [
            new("baab", E0363_SoundKey.ppi_07, E0363_SoundKey.ppi_12),
            new("abaa", E0363_SoundKey.ppi_07_2, E0363_SoundKey.ppi_13),
            new("bbab", E0363_SoundKey.ppi_07_3, E0363_SoundKey.ppi_14),
        ];

    /// <summary>
    /// Built at the first request and then kept. It holds the methods, not finished storyboards, so
    /// asking for the list makes no film. It is separate from the stages, so a film that is given
    /// to a stage doesn't get in here by itself.
    /// </summary>
    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        HundredCupcakes.NeedHelp, HundredCupcakes.Bake, HundredCupcakes.OneIsPlain,
        CupcakeParty.BringsACamera, CupcakeParty.Celebrate, CupcakeParty.WaitsForAHighFive, CupcakeParty.IsHappy, CupcakeParty.SaysGoodbye,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xFFC9D6), steps: 10, coding: [2, 3, 4, 5, 6, 7]);
        scene.Stage<FilmStage>(static film => Tell(film, Bakery.Hall, HundredCupcakes.NeedHelp, E0363_SoundKey.BGM001));
        // Each callback keeps its own batch, as the loop variable is new in every round.
        foreach (var batch in s_dough)
            scene.Stage<E0363_1_Manager>(stage => MachineHall.Fill(stage, batch.Read()));
        scene.Stage<FilmStage>(static film => Tell(film, Bakery.Kitchen, HundredCupcakes.Bake, E0363_SoundKey.BGM001));
        foreach (var batch in s_sweets)
            scene.Stage<E0363_3_Manager>(stage => MachineHall.Fill(stage, batch.Read(), Sweets.All));
        scene.Stage<FilmStage>(static film =>
        {
            Tell(film, Bakery.Kitchen.At(Daytime.Evening), HundredCupcakes.OneIsPlain, E0363_SoundKey.BGM017);
            film.Node.Add<NextMark>();
        });
        // Made here, outside both callbacks, so that the photo shows the very cupcake which the
        // child has decorated. Made inside them, each stage would have its own.
        var cupcake = DecoratingTable.Cupcake(scene.Share.Node);
        scene.Stage<E0363_4_Manager>(stage => DecoratingTable.Set(stage, cupcake));
        scene.Stage<PlavoExpPhotoStage>(stage => TakePhoto(stage, cupcake));
        scene.Stage<E0363_5_Manager>(static stage =>
        {
            Backdrops.Park.In(Season.Summer).AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-250, 245), (Color.Rgb(0x6FCF7A), new(330, -40)), faces: (["smiling-face-with-hearts", "star-struck", "face-savoring-food"], new(0, -405)), height: 350);
        });
    }

    /// <param name="place">What is seen until the film begins.</param>
    private static void Tell(FilmStage stage, Backdrop place, Func<Storyboard> film, string music)
    {
        place.AddTo(stage.Node);
        (stage.films, stage.music) = ([film], music);
    }

    private static void TakePhoto(PlavoExpPhotoStage stage, Cupcake cupcake)
    {
        // The same evening kitchen as at the decorating table, so the place doesn't change between
        // the two stages.
        Bakery.Kitchen.At(Daytime.Evening).AddTo(stage.Node);
        stage.AddPhotoBooth(Cast.Bimo, E0363_SoundKey.br_05, E0363_SoundKey.br_06, E0363_SoundKey.bi_01, GlobalStringKeyDefine.E0363PhotoText);
        stage.speaksAtOnce = true;
        stage.smileSeconds = 1;
        stage.work = (cupcake.Node, new(265, -272), 0.85f);
    }

    /// <summary>
    /// Cases has one letter for each case, and Task and Clear are handed on to the Order as they
    /// are.
    /// </summary>
    private sealed record Batch(string Cases, string Task, string Clear)
    {
        /// <summary>The flavours of this play.</summary>
        public Order Read()
        {
            // Picked once for each call, so all the letters of a batch agree, but "a" can be
            // another flavour in the next batch.
            var first = Game.Current.Random.Pick(Enum.GetValues<Flavour>());
            // Every letter but "a" gets the other flavour. This needs exactly two flavours, with
            // the values 0 and 1: if 1 is picked, "aba" becomes 1, 0, 1, and if 0 is picked, 0, 1,
            // 0. With a third flavour, 1 - 2 would give -1.
            return new([.. Cases.Select(letter => letter == 'a' ? first : 1 - first)], Task, Clear);
        }
    }
}

/*
 * Builds the whole lecture: an intro, one play stage for each entry of s_rounds, and an outro.
 * Build first makes one set of clothes per round and hands the same objects to all stages, so a
 * piece keeps its colour and picture from the plan to the clothes line. A round's Program is the
 * source for nearly everything in its stage: the answer, the number of slots, and, through
 * AddTargets, how many pieces hang there and how each looks at first.
 */
using Do = Tovana.Contents.Coding.C0762.EPrinterAction;

namespace Tovana.Contents.Coding.C0762;

/// <summary>A printer for clothes goes wherever somebody needs some: to the pool, to a farm, into the cold, and to a castle.</summary>
public sealed class C0762Scene : CodingScene
{
    /// <summary>
    /// The printer's area reaches from -320 - 296 = -616 to -320 + 296 = -24. Taking HeadFromPost
    /// off the right edge gives -78, the farthest the printer may run.
    /// </summary>
    private const float PrinterX = -320, PostFromMiddle = 296, HeadFromPost = 54, Ground = -205, PrinterTop = 300, RailY = 126, ClothesY = -16, Apart = 264, TipY = 138;
    private const float PlanX = 470, PlanY = 20, CustomerX = 118, HangerHeight = 96, HangerBelowRail = 36;
    /// <summary>
    /// Drawing orders, a higher one in front. The looks of a piece take Clothes + status, so 10 to
    /// 16, with the hanger at 9 and the plan at 8; keep that range free, below the customer at 20
    /// and the printer at 30.
    /// </summary>
    private const int Posts = 4, Rail = 6, Clothes = 10, Printer = 30;

    private static readonly Color[] s_dyes = [Colors.Green, Colors.Purple, Colors.Pink, Colors.Orange];

    /// <summary>
    /// Move parts a program into pieces, and each piece needs either Dye and Print or Print alone.
    /// The third round gives [Dye, Print], which starts white, and [Print], which starts dyed. A
    /// program has to end with Print: a right Move after the last piece would push the stage's
    /// index past its targets.
    /// </summary>
    private static readonly Round[] s_rounds =
    [
        new([Do.Dye, Do.Print], ETargetType.Tshirt, "star", Backdrops.Lido, Guests.Get("girl"), C0762_SoundKey.NarStage1Start, C0762_SoundKey.C0762Stage1Clear),
        new([Do.Print, Do.Move, Do.Print], ETargetType.Pants, "sunflower", Backdrops.FarmYard, Guests.Get("grandfather"), C0762_SoundKey.NarStage2Start, C0762_SoundKey.C0762Stage2Clear),
        new([Do.Dye, Do.Print, Do.Move, Do.Print], ETargetType.Hoodie, "snowflake", Backdrops.Street.In(Season.Winter), Guests.Get("boy"), C0762_SoundKey.NarStage3Start, C0762_SoundKey.C0762Stage3Clear),
        new([Do.Print, Do.Move, Do.Dye, Do.Print], ETargetType.Shirt, "crown", Backdrops.Castle, Guests.Get("princess"), C0762_SoundKey.NarStage4Start, C0762_SoundKey.C0762Stage4Clear),
        new([Do.Dye, Do.Print, Do.Move, Do.Dye, Do.Print], ETargetType.Tshirt, "rocket", Backdrops.AmusementPark, Guests.Get("monkey"), C0762_SoundKey.NarStage5Start, C0762_SoundKey.C0762Stage5Clear),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9F0E6));
        // There are four dyes for five rounds, so the modulo gives the last round the colour of
        // the first; only the motif tells those two T-shirts apart.
        var dyes = Game.Current.Random.Shuffle(s_dyes);
        var clothes = s_rounds.Select((round, i) => new C0762Clothes(round.Type, dyes[i % dyes.Length], Pictures.Get(round.Motif))).ToArray();
        scene.Stage<C0762LectureIntro>(stage =>
        {
            s_rounds[0].Place.AddTo(stage.Node);
            AddPrinter(stage.Node, clothes[0]);
            AddTargets(stage.Node, s_rounds[0], clothes[0]);
            stage.guide = Guide(stage.Node, new(40, -520), order: 40);
            stage.bubble = stage.Node.Picture(Things.SpeechBubble(300, 280, -0.5f), new(250, 200), order: 50).Node;
            AddPlan(stage.Node);
            stage.blueprint = stage.Node.Picture(clothes[0].Draw(ETargetStatus.Print), new(PlanX, PlanY), order: 60).Node;
        });
        // Shuffled once, outside the loop, so the blocks lie in the same order in all play stages
        // of a visit.
        var kinds = Game.Current.Random.Shuffle(Enum.GetValues<Do>());
        foreach (var (round, cloth) in s_rounds.Zip(clothes))
            scene.Stage<C0762PlayStage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.printer = AddPrinter(stage.Node, cloth);
                stage.targets = AddTargets(stage.Node, round, cloth);
                // Counts the targets, so it has to come after AddTargets; the stage pairs effects
                // and pieces by position.
                stage.stageClearParticles = [.. stage.targets.Select(_ => stage.Node.Effect(Particles.Stars, order: 50))];
                stage.smoke = [.. stage.targets.Select(_ => stage.Node.Effect(Particles.Burst, order: 50))];
                AddPlan(stage.Node);
                stage.blueprint = stage.Node.Picture(cloth.Draw(ETargetStatus.Print), new(PlanX, PlanY), order: Clothes).Node;
                stage.customer = stage.Node.Figure(round.Customer, new(CustomerX, Ground), height: 310, order: 20);
                stage.guide = Guide(stage.Node, new(540, -520), order: 600);
                (stage.task, stage.clear) = (round.Task, round.Clear);
                stage.showsHand = stage.showsAnswerInSlots = round == s_rounds[0];
                stage.answer = [.. round.Program.Select(static action => (ScriptStep)action)];
                // There are exactly as many slots as the program has actions: 2 in the first
                // round, 5 in the last.
                stage.AddSlots(round.Program.Length, [.. kinds.Select(kind => Block(kind, cloth))]);
                stage.AddHint();
            });
        scene.Stage<C0762LectureOutro>(stage => Party(stage, clothes));
    }

    /// <summary>
    /// The brush and the stamp carry the colour and motif of this round's clothes, as do the tools
    /// on the printer's head.
    /// </summary>
    private static BlockKind Block(Do action, C0762Clothes cloth) => action switch
    {
        Do.Dye => new(action, Things.WideBrush(cloth.Cloth), Colors.Blue),
        Do.Print => new(action, Things.PrinterStamp(cloth.Motif), Colors.Green),
        _ => new(action, Things.Button(Symbol.Right, Colors.Orange), Colors.Yellow),
    };

    private static ProgrammingGuide Guide(Node stage, Vector2 at, int order)
    {
        var figure = stage.Figure(Cast.Vuda, at, 1.2f, order);
        return figure.Node.Add<ProgrammingGuide>(guide => guide.figure = figure);
    }

    private static C0762PrinterController AddPrinter(Node stage, C0762Clothes cloth)
    {
        var area = Rect.FromEdges(PrinterX - PostFromMiddle, Ground - 14, PrinterX + PostFromMiddle, PrinterTop);
        var frame = PrinterFrame.Add(stage, area, Posts, Printer, Colors.Blue, (Do.Dye, Things.WideBrush(cloth.Cloth)), (Do.Print, Things.PrinterStamp(cloth.Motif)));
        stage.Picture(RailOf(PostFromMiddle * 2), new(PrinterX, RailY), order: Rail);
        return frame.Node.Add<C0762PrinterController>(printer => (printer.frame, printer.tip, printer.end, printer.color) = (frame, TipY, area.Right - HeadFromPost, cloth.Cloth));
    }

    /// <summary>What the program doesn't do is done from the start.</summary>
    private static C0762TargetObject[] AddTargets(Node stage, Round round, C0762Clothes cloth)
    {
        // Splitting at Move gives one more piece than there are moves, so a program without Move
        // still hangs up one.
        var pieces = round.Program.Pieces(Do.Move);
        return [.. Arrange.Row(pieces.Count, Apart).Zip(pieces, (at, piece) =>
        {
            var node = Hang(stage, at + new Vector2(PrinterX, RailY));
            return node.Add<C0762TargetObject>(target =>
            {
                target.initStatus = piece.Contains(Do.Dye) ? ETargetStatus.None : ETargetStatus.Dye;
                // Makes a look for every status, also the wrong ones, because OnReaction looks up
                // whatever status results and would throw if one were missing. Adding the status
                // to the order lets Print at 12 cover Dye at 11.
                target.looks = Enum.GetValues<ETargetStatus>().ToDictionary(static status => status, status =>
                    SideFill.Add(node, cloth.Draw(status), default, order: Clothes + (int)status));
            });
        })];
    }

    /// <summary>A place on a hanger; its middle is that of the clothes.</summary>
    private static Node Hang(Node stage, Vector2 rail)
    {
        // Sets the middle of the clothes as far below any rail as it is below the printer's: 126
        // becomes -16, and the outro's line at 330 becomes 188. The hanger sits 106 above that
        // middle, which is 36 below the rail in both cases.
        var node = new Node("clothes", stage) { LocalPosition = new(rail.X, rail.Y + ClothesY - RailY, 0) };
        node.Picture(Things.Hanger(), new(0, RailY - ClothesY - HangerBelowRail), HangerHeight, order: Clothes - 1);
        return node;
    }

    private static void AddPlan(Node stage) => stage.Picture(Things.Blueprint(330, 340), new(PlanX, PlanY), order: Clothes - 2).OnPosts();

    private static Picture RailOf(float width) => Picture.Draw("clothes rail", width, 18, p => p.Solid(Craft.Box(0, 0, width, 16, 8), Colors.Steel, 5));

    private static void Party(C0762LectureOutro stage, C0762Clothes[] clothes)
    {
        const float LineY = 330;
        Backdrops.Stage.AddTo(stage.Node);
        stage.Node.Picture(RailOf(1400), new(0, LineY), order: Rail);
        foreach (var x in new[] { -690, 690 })
            stage.Node.Picture(Things.PrinterPost(LineY + 350), new(x, (LineY - 330) / 2), order: Posts);
        stage.clothes = [.. Arrange.Row(clothes.Length, Apart).Zip(clothes, static (at, cloth) => (at, cloth)).Select(one =>
        {
            var node = Hang(stage.Node, one.at + new Vector2(0, LineY));
            node.Picture(one.cloth.Draw(ETargetStatus.Print), default, order: Clothes);
            return node;
        })];
        // Goes through the rounds in the same order as the clothes, since the outro pairs them by
        // position. There is one x for each of the five rounds; a sixth customer would be dropped
        // by Zip. The gap between -210 and 400 leaves room for the guide at 95.
        stage.customers = [.. s_rounds.Zip([-610f, -410, -210, 400, 600], (round, x) => stage.Node.Figure(round.Customer, new(x, -330), height: 310, order: 20))];
        stage.guide = Guide(stage.Node, new(95, -480), order: 40);
    }

    /// <summary>What has to be programmed, and for whom.</summary>
    private sealed record Round(Do[] Program, ETargetType Type, string Motif, Backdrop Place, SkeletonData Customer, string Task, string Clear);
}

namespace Tovana.Contents.Coding.C0266;

/// <summary>A stall in the snow sells warm buns in the shape of a fish. Two machines bake them, and the child tells the machines how.</summary>
public sealed class C0266Scene : CodingScene
{
    private const float BeltY = -215, BeltWidth = 3600, Ground = BeltY + 30, MoldApart = 260, QueueMiddle = -520, QueueWidth = 330, MachineX = 112, MachineY = 60, Baker = 470, BubbleRight = -325, BubbleWidth = 370, Raised = 50;
    private const int EndlessMoulds = 14, ManyBuns = 8;

    private static readonly BlockKind
        s_dough = new(EIngredient.Dough, FishBun.Drop(EIngredient.Dough), Colors.Yellow),
        s_redbean = new(EIngredient.Redbean, FishBun.Drop(EIngredient.Redbean), Colors.Red);

    private static readonly ScriptStep[] s_recipe = [EIngredient.Dough, EIngredient.Redbean, EIngredient.Dough];

    private static readonly Order[] s_orders =
    [
        new(1, s_recipe, C0266_SoundKey.kr_c0266_mn_06, C0266_SoundKey.kr_c0266_mn_07, Guests.Get("grandmother"), Cast.Komi),
        new(1, s_recipe, C0266_SoundKey.Task2, C0266_SoundKey.kr_c0266_mn_08, Guests.Get("boy")),
        new(2, [ScriptStep.Repeat(2, s_recipe)], C0266_SoundKey.Task3, C0266_SoundKey.kr_c0266_mn_09, Cast.Vezo, Cast.Dozo),
        new(4, [ScriptStep.Repeat(4, s_recipe)], C0266_SoundKey.Task4, C0266_SoundKey.kr_c0266_mn_10, Cast.Bimo, Cast.Vovev, Cast.Rudov, Cast.Vezez),
        new(EndlessMoulds, [ScriptStep.Forever(s_recipe)], C0266_SoundKey.kr_c0266_mn_20, C0266_SoundKey.kr_c0266_mn_11, Guests.Get("snowman"), Guests.Get("girl"), Cast.Dodu, Guests.Get("grandfather"), Guests.Get("bear")),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xDCE9F7));
        scene.Stage<C0266_Tutorial>(static stage =>
        {
            (stage.machines, stage.mini) = Stall(stage.Node, moulds: 5, Daytime.Day);
            (stage.customers, stage.speechBubble) = Queue(stage.Node, s_orders[0]);
            stage.recipe = stage.Node.Picture(Things.SpeechBubble(340, 130, tail: 0.5f), new(250, 440), order: 15).Node;
            stage.recipeSteps = [.. new[] { EIngredient.Dough, EIngredient.Redbean, EIngredient.Dough }.Zip(Arrange.Row(3, 100), (ingredient, at) => stage.recipe.Picture(FishBun.Drop(ingredient), at, 88, order: 16).Node)];
        });
        foreach (var (i, order) in s_orders.Index())
            scene.Stage<C0266_CodingStage>(stage =>
            {
                (stage.machines, stage.mini) = Stall(stage.Node, order.Buns, i < 2 ? Daytime.Day : i < 4 ? Daytime.Evening : Daytime.Night);
                (stage.customers, stage.speechBubble) = Queue(stage.Node, order);
                stage.madeBunParticle = stage.Node.Effect(Particles.Stars);
                (stage.task, stage.thanks, stage.fishShapedBunOrderCount) = (order.Task, order.Thanks, order.Buns);
                (stage.showsHand, stage.keepsRight, stage.hidesHintButton, stage.isInfinityRepeatStage) = (i == 0, i == 0, i == 0, i == s_orders.Length - 1);
                (stage.answer, stage.praisesFrame) = (order.Answer, order.Thanks == C0266_SoundKey.kr_c0266_mn_09);
                AddBlocks(stage, i);
                stage.AddHint();
            });
        scene.Stage<C0266_Outro>(static stage =>
        {
            Snow(stage.Node, Daytime.Night);
            SkeletonData[] guests = [Cast.Vezo, Cast.Dozo, Guests.Get("grandmother"), Guests.Get("boy"), Cast.Bimo, Cast.Vezez];
            float[] places = [-610, -430, -235, 235, 420, 605];
            stage.guests = [.. guests.Zip(places, (guest, x) => stage.Node.Figure(guest, new(x, -400), 0.88f, order: 10))];
            stage.mini = stage.Node.Figure(Guests.Get("baker"), new(0, -430), 1.2f, order: 20);
        });
        scene.CountsOpening();
    }

    /// <summary>Slots first, then an empty line, then frames.</summary>
    private static void AddBlocks(C0266_CodingStage stage, int order)
    {
        switch (order)
        {
            case 0:
                stage.AddSlots(3, s_dough, s_redbean);
                break;
            case 1:
                stage.AddCoding(s_dough, s_redbean);
                break;
            case 4:
                stage.AddCoding(s_dough, s_redbean, BlockKind.Forever() with { IsInPalette = false });
                stage.Give(ScriptStep.Forever());
                break;
            default:
                stage.AddCoding(s_dough, s_redbean, BlockKind.Repeat());
                break;
        }
    }

    private static void Snow(Node stage, Daytime time)
    {
        Backdrops.Street.In(Season.Winter).At(time).AddTo(stage);
        var snow = stage.Effect(Particles.Snow, at: new(0, 560), order: 3);
        (snow.PlaysAtOnce, snow.SortingLayer) = (true, SortingLayers.Object);
    }

    private static (BunMachines Machines, SkeletonRenderer Baker) Stall(Node stage, int moulds, Daytime time)
    {
        Snow(stage, time);
        var baker = stage.Figure(Guests.Get("baker"), new(Baker, Ground), 1.1f, order: 10, looksLeft: true);
        var belt = stage.Belt(new(0, BeltY), BeltWidth, Colors.Blue, order: 20);
        var conveyor = new Node("moulds", stage).Add<C0266_MoldConveyor>(own =>
        {
            (own.belt, own.machineXPos, own.moldWidth) = (belt, 0, MoldApart);
            own.molds = [.. Enumerable.Range(0, moulds).Select(_ => Mould(belt.Node))];
        });
        stage.Picture(BunStall.Beam, new(0, MachineY + 20), order: 5);
        return (new(conveyor, Machine(stage, EIngredient.Dough, -MachineX), Machine(stage, EIngredient.Redbean, MachineX)), baker);
    }

    private static C0266_FishShapedBunMold Mould(Node belt)
    {
        var node = new Node("mould", belt);
        var middle = new Vector2(0, FishBun.Height / 2);
        node.Picture(FishBun.Mould, middle, order: 30);
        Node Layer(Picture picture, int order) => node.Picture(picture, middle, order: order).Node;
        return node.Add<C0266_FishShapedBunMold>(mold =>
        {
            (mold.firstDough, mold.beans, mold.secondDough) = (Layer(FishBun.Dough, 31), Layer(FishBun.Beans, 32), Layer(FishBun.Dough, 33));
            (mold.bun, mold.lid) = (Layer(FishBun.Bun, 34), Layer(FishBun.Lid, 36));
            mold.steamEffect = node.Effect(Particles.Smoke, at: new(0, FishBun.Height));
        });
    }

    private static C0266_Machine Machine(Node stage, EIngredient ingredient, float x)
    {
        var side = MathF.Sign(x);
        var figure = stage.Figure(Rigs.Prop(BunStall.Machine(ingredient), BunStall.MachineHeight), new(x, MachineY), order: 40);
        figure.Node.LocalScale = new(-side, 1, 1);
        figure.Node.Area(new(215, BunStall.MachineHeight), new(0, BunStall.MachineHeight / 2));
        return figure.Node.Add<C0266_Machine>(machine =>
        {
            (machine.ingredientType, machine.figure) = (ingredient, figure);
            machine.spout = new Node("spout", figure.Node) { LocalPosition = new(BunStall.SpoutX, 10, 0) };
            machine.drop = stage.Picture(FishBun.Drop(ingredient), default, 76, order: 38).Node;
            machine.wrongIngredientMotion = stage.Picture(BunStall.Splash(ingredient), new(0, BeltY + Belt.Top + 16), order: 37).Node;
        });
    }

    /// <summary>Whoever is hungry, and how many buns they want.</summary>
    private static (IReadOnlyList<SkeletonRenderer> Customers, Node Bubble) Queue(Node stage, Order order)
    {
        var apart = QueueWidth / order.Customers.Length;
        var customers = order.Customers.Zip(Arrange.Row(order.Customers.Length, apart), (who, at) => stage.Figure(who, new(QueueMiddle + at.X, Ground + Raised), order: 10, height: 300)).ToArray();
        // It ends where the stall begins.
        var wish = FishBun.Order(Math.Min(order.Buns, ManyBuns)).InBubble();
        var size = MathF.Min(1, BubbleWidth / wish.Size.X);
        return (customers, stage.Picture(wish, new(BubbleRight - (wish.Size.X * size / 2), 235 + Raised), wish.Size.Y * size, order: 15).Node);
    }

    /// <param name="Thanks">The key of what is said at the end.</param>
    private sealed record Order(int Buns, ScriptStep[] Answer, string Task, string Thanks, params SkeletonData[] Customers);
}

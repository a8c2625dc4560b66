namespace Tovana.Contents.Coding.C0266;

/// <summary>Somebody is hungry, and the baker shows how the machines make a bun: dough, beans, and dough again.</summary>
public sealed class C0266_Tutorial : StageBase
{
    private const float LookSeconds = 1, RecipeSeconds = 4, FadeSeconds = 0.3f, Breath = 0.5f, BeyondEdge = 800, ComeSeconds = 1;

    /// <summary>So near one sees at first who is hungry.</summary>
    private static readonly CameraStop s_customers = new(new(-320, 60), 360);

    private static readonly (EIngredient Ingredient, string Line)[] s_recipe =
    [
        (EIngredient.Dough, C0266_SoundKey.kr_c0266_mn_02),
        (EIngredient.Redbean, C0266_SoundKey.kr_c0266_mn_03),
        (EIngredient.Dough, C0266_SoundKey.kr_c0266_mn_04),
    ];

    /// <summary>The baker.</summary>
    public SkeletonRenderer mini = null!;
    public IReadOnlyList<SkeletonRenderer> customers = [];

    /// <summary>What they want.</summary>
    public Node speechBubble = null!;

    /// <summary>The baker tells with it what belongs into a bun, one after the other.</summary>
    public Node recipe = null!;
    public IReadOnlyList<Node> recipeSteps = [];
    public BunMachines machines = null!;

    protected override void OnCreate()
    {
        speechBubble.IsSwitchedOn = recipe.IsSwitchedOn = false;
        foreach (var step in recipeSteps)
            step.IsSwitchedOn = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Game.Screen.MainCamera is { } camera)
            (camera.Size, camera.Node.Position) = (Screen.Height / 2, Vector3.Zero);
    }

    protected override async Task Run()
    {
        var camera = Game.Screen.MainCamera!;
        (camera.Size, camera.Node.Position) = (s_customers.Size, new(s_customers.Place, 0));
        var stall = mini.Node.Position;
        mini.Node.Position += new Vector3(BeyondEdge, 0, 0);
        await Pause(LookSeconds);
        customers[0].State.PlayOnce("greeting");
        speechBubble.IsSwitchedOn = true;
        speechBubble.PopUp();
        await Say(C0266_SoundKey.kr_c0266_fema_01);
        await Pause(Breath);
        customers[1].State.PlayOnce("happy");
        await Say(C0266_SoundKey.kr_c0266_male_01);
        await Pause(Breath);
        await camera.GoTo(default(CameraStop) with { Size = Screen.Height / 2, Seconds = 1 }).Finished(Visit);
        await mini.Go(stall, Gait.Run, Visit, ComeSeconds);
        recipe.IsSwitchedOn = true;
        recipe.PopUp();
        foreach (var ((ingredient, line), step) in s_recipe.Zip(recipeSteps))
        {
            step.IsSwitchedOn = true;
            step.PopUp();
            mini.State.PlayOnce("talk");
            if (step == recipeSteps[^1])
                HideRecipe().Quietly().Forget();
            await Task.WhenAll(Say(line), machines.AddIngredient(ingredient, Visit));
            await Pause(Breath);
        }
        mini.State.Set(0, "clap", loop: true);
        foreach (var customer in customers)
            customer.State.Set(0, "cheer", loop: true);
        await Say(C0266_SoundKey.kr_c0266_mn_05);
        CompleteStage();
    }

    private async Task HideRecipe()
    {
        await Pause(RecipeSeconds);
        recipe.ExFadeActive(false, FadeSeconds);
    }
}

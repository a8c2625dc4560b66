namespace Tovana.Contents.Coding.C0266;

/// <summary>Somebody is hungry, and the child starts the machines for the first bun: dough, beans, and dough again.</summary>
public sealed class C0266_Tutorial : StageBase
{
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
    public BunMachines machines = null!;
    public ParticleSystem madeBunParticle = null!;

    public C0266_Tutorial() => hasStar = false;

    protected override void OnCreate() => speechBubble.IsSwitchedOn = false;

    protected override async Task Run()
    {
        machines.Conveyor.Come().Forget();
        customers[0].State.PlayOnce("greeting");
        speechBubble.IsSwitchedOn = true;
        speechBubble.PopUp();
        await Say(C0266_SoundKey.kr_c0266_fema_01);
        foreach (var (ingredient, line) in s_recipe)
        {
            mini.State.PlayOnce("talk");
            GiveTask(line);
            await Find([machines.Dough.Node, machines.Redbean.Node], right: machines[ingredient].Node, why: ingredient == EIngredient.Dough ? C0266_SoundKey.NotBeans : C0266_SoundKey.NotDough, react: Refuse);
            await machines.AddIngredient(ingredient, Visit);
        }
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.Success);
        madeBunParticle.PlayOnce(machines.Conveyor.GetCurrentMold()!.bun.Position);
        mini.State.Set(0, "clap", loop: true);
        foreach (var customer in customers)
            customer.State.Set(0, "cheer", loop: true);
        await Say(C0266_SoundKey.kr_c0266_mn_05);
        CompleteStage();
    }

    private void Refuse(Node machine)
    {
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.c0362_11_fail_02);
        mini.State.PlayOnce("wrong");
        (machine == machines.Dough.Node ? machines.Dough : machines.Redbean).figure.State.PlayOnce("wrong");
    }
}

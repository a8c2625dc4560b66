using static Tovana.Contents.Coding.C0266.C0266_FishShapedBunMold;

namespace Tovana.Contents.Coding.C0266;

/// <summary>Two machines above a belt of moulds.</summary>
public sealed record BunMachines(C0266_MoldConveyor Conveyor, C0266_Machine Dough, C0266_Machine Redbean)
{
    public C0266_Machine this[EIngredient ingredient] => ingredient == EIngredient.Dough ? Dough : Redbean;

    /// <summary>A machine shoots into the mould below. Null when there is none, and all lands on the belt.</summary>
    public async Task<EState?> AddIngredient(EIngredient ingredient, CancellationToken token)
    {
        var (machine, mold) = (this[ingredient], Conveyor.GetCurrentMold());
        await machine.ShootIngredient(mold?.bun.Position ?? machine.wrongIngredientMotion.Position, token);
        if (mold is null)
        {
            machine.ShowWrongIngredientMotion();
            return null;
        }
        await mold.AddIngredients(ingredient, token);
        return mold.CurrentState;
    }
}

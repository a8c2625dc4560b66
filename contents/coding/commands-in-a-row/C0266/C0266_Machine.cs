namespace Tovana.Contents.Coding.C0266;

/// <summary>Hangs above the belt, and lets its ingredient drop.</summary>
public sealed class C0266_Machine : Component
{
    private const float SqueezeSeconds = 0.25f, FallSeconds = 0.35f;

    public EIngredient ingredientType;
    public SkeletonRenderer figure = null!;

    /// <summary>Where its spout ends.</summary>
    public Node spout = null!;

    /// <summary>What drops out of it.</summary>
    public Node drop = null!;

    /// <summary>What lies on the belt when there was no mould.</summary>
    public Node wrongIngredientMotion = null!;

    public async Task ShootIngredient(Vector3 to, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(ingredientType == EIngredient.Dough ? C0266_SoundKey.c0362_04_waterfall : C0266_SoundKey.e0363_boing_3);
        figure.State.PlayOnce("touch");
        await Wait.Seconds(SqueezeSeconds, token);
        (drop.Position, drop.IsSwitchedOn) = (spout.Position, true);
        await drop.MoveTo(to, FallSeconds).Ease(Ease.InQuad).Finished(token);
        drop.IsSwitchedOn = false;
    }

    public void ShowWrongIngredientMotion()
    {
        wrongIngredientMotion.IsSwitchedOn = true;
        wrongIngredientMotion.PopUp();
    }

    public void HideWrongIngredientMotion() => wrongIngredientMotion.IsSwitchedOn = false;

    protected override void OnCreate() => drop.IsSwitchedOn = wrongIngredientMotion.IsSwitchedOn = false;
}

namespace Tovana.Modules.Common.Krunet;

/// <summary>
/// A logic quiz whose answers can be tapped, or carried to a place. The lecture hears of what is <see cref="LoosePiece.Dropped"/>, keeps it as
/// the chosen answer and calls <see cref="KrunetBaseStage.Judge"/>.
/// </summary>
public abstract class KrunetBaseLogicClickAndDragStage : KrunetChoiceStage<BaseClickAndDragItem>;

namespace Tovana.Modules.Common.Krunet;

/// <summary>A quiz in which the child taps the right answer.</summary>
public abstract class KrunetBaseClickStage : KrunetChoiceStage<BaseClickItem>;

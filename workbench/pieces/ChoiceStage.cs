namespace Tovana.SchoolDebug.Pieces;

/// <summary>A stage whose door decides what follows.</summary>
public sealed class ChoiceStage : DoorStage, ISelectionStage;

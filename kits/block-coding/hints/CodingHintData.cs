namespace Tovana.Common.Script.CommonLecture.Coding.Prefabs;

/// <summary>A hint button with the panel beside which it stands and the hint that it shows.</summary>
public sealed record CodingHintData(CodingHintButton codingHintButton, UiRect codingPanel, Node hint);

namespace Tovana.Engine;

// What a component can hear of the pointers. Each kind goes to the nearest node, at or above the one that was hit,
// with a component that is switched on and hears that kind.

public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }
public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }
public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }
public interface IDragPrepare { void OnDragPrepare(PointerEvent pointer); }
public interface IDragBegin { void OnDragBegin(PointerEvent pointer); }
public interface IDrag { void OnDrag(PointerEvent pointer); }
public interface IDragEnd { void OnDragEnd(PointerEvent pointer); }
public interface IDrop { void OnDrop(PointerEvent pointer); }
public interface IScroll { void OnScroll(PointerEvent pointer); }
public interface ISelect { void OnSelect(); }
public interface IDeselect { void OnDeselect(); }
